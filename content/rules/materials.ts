import { ITEM } from '../names';

/** What players raise the same things with, so that gifts and packs hold it together. */
export const HERO_MATERIALS = [ITEM.rankPill, ITEM.martialNotes, ITEM.starJade];
export const GEAR_MATERIALS = [ITEM.refiningStone, ITEM.quenchingOil, ITEM.jadeSand, ITEM.goldThread];
export const MOUNT_MATERIALS = [ITEM.swordStone, ITEM.whettingSand, ITEM.halter, ITEM.horseshoe];
export const SOUL_MATERIALS = [ITEM.soulEssence, ITEM.soulSand, ITEM.diviningSticks, ITEM.diviningStone];
export const TROOP_MATERIALS = [ITEM.trainingTally, ITEM.woodenGear, ITEM.flagCloth, ITEM.pigment];
