import { BUTTON, ITEM } from '../../content/names';
import type { ItemType } from '../../content/tables/forms';
import { itemRows } from './pieces';
import { span } from './rows';

/** Functions that alone have a use for some things. */
const USES: [button: number, ids: number[]][] = [
  [BUTTON.ornaments, [ITEM.jadeSand]],
  [BUTTON.mounts, span(ITEM.halter, ITEM.horseSpirit)],
  [BUTTON.weapons, span(ITEM.swordStone, ITEM.forgeFire)],
  [BUTTON.silkBags, [ITEM.goldThread]],
  [BUTTON.souls, [ITEM.soulSand, ITEM.soulEssence]],
  [BUTTON.flags, span(ITEM.flagCloth, ITEM.marshalOrder)],
  [BUTTON.trigrams, [ITEM.diviningStone, ITEM.diviningSticks]],
  [BUTTON.gallery, [ITEM.pigment, ITEM.paintingSilk]],
  [BUTTON.drill, [ITEM.drillOrder]],
  [BUTTON.tournament, [ITEM.guessTicket]],
  [BUTTON.treasures, [ITEM.treasureCharm]],
  [BUTTON.elite, [ITEM.eliteOrder]],
  [BUTTON.banquet, [ITEM.invitation, ITEM.grandInvitation]],
  [BUTTON.ministry, [ITEM.royalOrder]],
  [BUTTON.advisers, [ITEM.adviceSlips, ITEM.scholarCard]],
  [BUTTON.machines, span(ITEM.woodenGear, ITEM.machinePlan)],
  [BUTTON.troops, [ITEM.musterOrder, ITEM.trainingTally, ITEM.tigerTally]],
  [BUTTON.spirits, [ITEM.spiritJade]],
  [BUTTON.festivalBoxes, [ITEM.bronzeKey]],
  [BUTTON.boardGame, [ITEM.die]],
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
