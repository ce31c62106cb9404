import { worth } from '../rows';

const FIRST = 58_400;
/** What each pack is worth. */
const VALUES = [600, 1500, 3400];
/** Week by week. */
const WEEKS = [
  [1002, 1001, 1144, 1019],
  [1005, 1007, 1008, 1009, 1006],
  [1010, 1011, 1012, 1014, 1015, 1016],
  [1043, 1027, 1162, 1161, 1117],
];

export const reward = Object.fromEntries(
  VALUES.flatMap(value => WEEKS.map(ids => ({ rewardDefs: worth(value, ...ids) }))).map((row, place) => [
    FIRST + place,
    row,
  ]),
);
