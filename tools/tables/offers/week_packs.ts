import { ITEM } from '../../../content/names';
import { MATERIALS } from '../../../content/rules/materials';
import { worth } from '../rows';

const FIRST = 58_400;
/** What each pack is worth. */
const VALUES = [600, 1500, 3400];
/** Week by week. */
const WEEKS = [
  [...MATERIALS.heroes, ITEM.recruitOrder],
  [...MATERIALS.gear, ITEM.darkIron],
  [ITEM.swordStone, ITEM.whettingSand, ITEM.swordSpirit, ITEM.halter, ITEM.horseshoe, ITEM.clover],
  [...MATERIALS.souls, ITEM.eliteOrder],
];

export const reward = Object.fromEntries(
  VALUES.flatMap(value => WEEKS.map(ids => ({ rewardDefs: worth(value, ...ids) }))).map((row, place) => [
    FIRST + place,
    row,
  ]),
);
