import type { ItemType } from '../../content/tables/forms';
import { isBuilt } from '../functions';
import { itemRows } from './pieces';
import { span } from './rows';

const [ORNAMENTS, MOUNTS, WEAPONS, BAGS, SOULS, FLAGS, TRIGRAMS] = [1002, 1003, 1004, 1005, 1074, 1082, 1109];
const [GALLERY, DRILL, TOURNAMENT, TREASURES, ELITE, BANQUETS] = [1018, 1026, 1080, 1081, 1102, 1104];
const [OFFICES, ADVISERS, MACHINES, TROOPS] = [1135, 1136, 1160, 1171];
const [SPIRITS, KEYS, DICE] = [1101, 1131, 1140];

/** Functions that alone have a use for some things. */
const USES: [button: number, ids: number[]][] = [
  [ORNAMENTS, [1008]],
  [MOUNTS, span(1014, 1017)],
  [WEAPONS, span(1010, 1013)],
  [BAGS, [1009]],
  [SOULS, [1027, 1043]],
  [FLAGS, span(1071, 1075)],
  [TRIGRAMS, [1161, 1162]],
  [GALLERY, [1092, 1093]],
  [DRILL, [1097]],
  [TOURNAMENT, [1020]],
  [TREASURES, [1021]],
  [ELITE, [1117]],
  [BANQUETS, [1094, 1095]],
  [OFFICES, [1250]],
  [ADVISERS, [1111, 1112]],
  [MACHINES, span(1081, 1084)],
  [TROOPS, [1024, 1113, 1114]],
  [SPIRITS, [1022]],
  [KEYS, [1132]],
  [DICE, [3001]],
];

const WORN: Partial<Record<ItemType, number>> = {
  ORNAMENT1: ORNAMENTS,
  ORNAMENT2: BAGS,
  WEAPON: WEAPONS,
  MOUNT: MOUNTS,
  CONSTELLATION: SOULS,
  TRIGRAM: TRIGRAMS,
};
/** What has no type, by the thousands of its ids. */
const OWNED: Record<number, number> = { 41: ADVISERS, 42: TROOPS, 70: MACHINES };

/** The function that something is for, where not everybody has a use for it. */
export function functionFor(id: number): number | undefined {
  const [button] = USES.find(([, ids]) => ids.includes(id)) ?? [];
  return button ?? WORN[itemRows[id].type!] ?? OWNED[Math.floor(id / 1000)];
}

/** Whether somebody can have a use for it by now: there may be more functions to come. */
export function isUseful(id: number): boolean {
  const button = functionFor(id);
  return !button || isBuilt(button);
}
