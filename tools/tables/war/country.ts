import { CURRENCY, ITEM } from '../../../content/names';
import { CITIES } from '../../../content/rules/war_cities';
import type { Rewards } from '../../../content/tables/forms';
import { amounts } from '../rows';

/** `reward` rows of this file: what a governor gets in an hour, by the size of the city. */
const FIRST_REWARD = 57_000;
const SEATS = [
  [3, 10],
  [4, 15],
  [6, 20],
];

export const countrycity = CITIES.map(({ name, pos, size, type, citybuild, next }, index) => ({
  id: index + 1,
  type,
  pos,
  name,
  next,
  citybuild,
  size,
  reward: FIRST_REWARD + size,
}));

/** Nine soldiers stand so far from their leader, to the right of them: a square, a wedge, and wild geese. */
const rank = (x: number, step: number, ...places: number[]): [number, number][] =>
  places.map((y, index) => [x + step * index, y]);
export const formation = [
  { name: '方阵', pos: [50, 0, -50].flatMap(y => rank(-64, -48, y, y, y)) },
  {
    name: '锥形阵',
    pos: [...rank(-52, 0, 0), ...rank(-90, 0, 28, -28), ...rank(-128, 0, 56, 0, -56), ...rank(-166, 0, 84, 0, -84)],
  },
  {
    name: '雁行阵',
    pos: [...rank(-160, 0, 0), ...[1, 2, 3, 4].flatMap(step => rank(-160 + 30 * step, 0, 26 * step, -26 * step))],
  },
];

/** Each kind of raiders leaves something else behind. */
const RAIDERS = [
  { itemID: CURRENCY.gold, reward: amounts([CURRENCY.gold, 1]) },
  { itemID: ITEM.trainingTally, reward: amounts([ITEM.trainingTally, 1]) },
  { itemID: CURRENCY.armyPay, reward: amounts([CURRENCY.armyPay, 15]) },
  { itemID: ITEM.soulEssence, reward: amounts([ITEM.soulEssence, 4]) },
];
const FIRST_RAIDERS = 10;
const TURBAN = 10_301;

export const vampire = Object.fromEntries(
  RAIDERS.map((left, index) => [FIRST_RAIDERS + index, { image: TURBAN, ...left }]),
);

/** In the order in which progress is told. */
export const warfare = [
  { dec: '攻守城池，每胜一阵得5功勋', picture: 'won' },
  { dec: '攻守城池，每败一阵得2功勋', picture: 'lost' },
  { dec: '攻下或守住一座城池得15功勋', picture: 'city' },
  { dec: '击败一支黄巾军得8功勋', picture: 'turban' },
  { dec: '夺得太守之位得25功勋', picture: 'seat' },
  { dec: '担任太守每小时得2功勋，每日至多十小时', picture: 'hold' },
];

const BOXES: [num: number, reward: Rewards][] = [
  [20, amounts([CURRENCY.merit, 60], [CURRENCY.armyPay, 60])],
  [50, amounts([CURRENCY.merit, 70], [CURRENCY.armyPay, 80])],
  [90, amounts([CURRENCY.merit, 80], [ITEM.trainingTally, 5])],
  [140, amounts([CURRENCY.merit, 90], [ITEM.tigerTally, 1])],
  [200, amounts([CURRENCY.merit, 100], [CURRENCY.gold, 20])],
];

export const warfarebox = BOXES.map(([num, reward], index) => ({ id: index + 1, num, reward }));

/** By the rank of the country. */
export const cityreward = [
  [30, 60],
  [20, 45],
  [15, 30],
].map(([merits, pay]) => ({ reward: amounts([CURRENCY.merit, merits], [CURRENCY.armyPay, pay]) }));

export const reward = Object.fromEntries(
  SEATS.map(([merits, pay], index) => [
    FIRST_REWARD + index + 1,
    { rewardDefs: amounts([CURRENCY.merit, merits], [CURRENCY.armyPay, pay]) },
  ]),
);
