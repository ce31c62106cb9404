import { ITEM } from '../names';

/** What players raise the same things with, so that gifts and packs hold it together. */
export const MATERIALS = {
  heroes: [ITEM.rankPill, ITEM.martialNotes, ITEM.starJade],
  gear: [ITEM.refiningStone, ITEM.quenchingOil, ITEM.jadeSand, ITEM.goldThread],
  mounts: [ITEM.swordStone, ITEM.whettingSand, ITEM.halter, ITEM.horseshoe],
  souls: [ITEM.soulEssence, ITEM.soulSand, ITEM.diviningSticks, ITEM.diviningStone],
  troops: [ITEM.trainingTally, ITEM.woodenGear, ITEM.flagCloth, ITEM.pigment],
};
