import { ITEM } from '../../../content/names';
import { GEAR_MATERIALS, HERO_MATERIALS, SOUL_MATERIALS } from '../../../content/rules/materials';
import { worth } from '../rows';

const FIRST = 58_400;
/** What each pack is worth. */
const VALUES = [600, 1500, 3400];
/** Week by week. */
const WEEKS = [
  [...HERO_MATERIALS, ITEM.recruitOrder],
  [...GEAR_MATERIALS, ITEM.darkIron],
  [ITEM.swordStone, ITEM.whettingSand, ITEM.swordSpirit, ITEM.halter, ITEM.horseshoe, ITEM.clover],
  [...SOUL_MATERIALS, ITEM.eliteOrder],
];

export const reward = Object.fromEntries(
  VALUES.flatMap(value => WEEKS.map(ids => ({ rewardDefs: worth(value, ...ids) }))).map((row, place) => [
    FIRST + place,
    row,
  ]),
);
