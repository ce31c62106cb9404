import { BUTTON } from '../../content/names';
import type { ItemType } from '../../content/tables/forms';
import { itemRows } from './pieces';
import { span } from './rows';

/** Functions that alone have a use for some things. */
const USES: [button: number, ids: number[]][] = [
  [BUTTON.ornaments, [1008]],
  [BUTTON.mounts, span(1014, 1017)],
  [BUTTON.weapons, span(1010, 1013)],
  [BUTTON.silkBags, [1009]],
  [BUTTON.souls, [1027, 1043]],
  [BUTTON.flags, span(1071, 1075)],
  [BUTTON.trigrams, [1161, 1162]],
  [BUTTON.gallery, [1092, 1093]],
  [BUTTON.drill, [1097]],
  [BUTTON.tournament, [1020]],
  [BUTTON.treasures, [1021]],
  [BUTTON.elite, [1117]],
  [BUTTON.banquet, [1094, 1095]],
  [BUTTON.ministry, [1250]],
  [BUTTON.advisers, [1111, 1112]],
  [BUTTON.machines, span(1081, 1084)],
  [BUTTON.troops, [1024, 1113, 1114]],
  [BUTTON.spirits, [1022]],
  [BUTTON.festivalBoxes, [1132]],
  [BUTTON.boardGame, [3001]],
];

const WORN: Partial<Record<ItemType, number>> = {
  ORNAMENT1: BUTTON.ornaments,
  ORNAMENT2: BUTTON.silkBags,
  WEAPON: BUTTON.weapons,
  MOUNT: BUTTON.mounts,
  CONSTELLATION: BUTTON.souls,
  TRIGRAM: BUTTON.trigrams,
};
/** What has no type, by the thousands of its ids. */
const OWNED: Record<number, number> = { 41: BUTTON.advisers, 42: BUTTON.troops, 70: BUTTON.machines };

/** The function that something is for, where not everybody has a use for it. */
export function functionFor(id: number): number | undefined {
  const [button] = USES.find(([, ids]) => ids.includes(id)) ?? [];
  return button ?? WORN[itemRows[id].type!] ?? OWNED[Math.floor(id / 1000)];
}
