import { apart, rankPrizes } from '../../../content/rules/rankings';
import { currency, items } from '../rows';

/** `reward` rows of this file: for a fight, for taking part, then by rank. */
const FIRST_REWARD = 57_400;
const [FIGHT, PART, RANKS] = [FIRST_REWARD, FIRST_REWARD + 1, FIRST_REWARD + 2];
const [AWAKENING, GOLD] = [1004, 1];

const HOURS = [
  [64_800, 68_400],
  [75_600, 79_200],
];
/** Hit points for each measure that players have by then. */
const TYRANTS = [
  { name: '华雄', hp: 5_000_000 },
  { name: '吕布', hp: 5_000_000 },
  { name: '董卓', hp: 8_000_000 },
];

export const qxzlboss = TYRANTS.map(({ name, hp }, index) => ({
  ...{ hp, name, nameicon: `name-${index + 1}`, bjt: `field-${index + 1}` },
  ...{ time: HOURS, reward: FIGHT },
}));

/** Three of them come in a month: each pays a third of what a ranking does. */
const prizes = rankPrizes(0).map(({ cond: [, first, last], reward }) => ({
  ...{ first: Number(first), last: Number(last) },
  things: reward.map(([id, count]): [number, number] => [id, Math.round(count / TYRANTS.length)]),
}));

export const qxzlbossrankrwd = [
  ...prizes.flatMap(({ first, last }, place) => apart(first, last).map(rank => ({ rank, reward: RANKS + place }))),
  { reward: PART },
];

const thing = ([id, count]: [number, number]) => ({ type: id === GOLD ? 'currency' : 'item', value: `${id}:${count}` });

export const reward = {
  [FIGHT]: { rewardDefs: items([AWAKENING, 2]) },
  [PART]: { rewardDefs: currency(GOLD, 20) },
  ...Object.fromEntries(
    prizes.map(({ things }, place) => [RANKS + place, { rewardDefs: things.filter(([, count]) => count).map(thing) }]),
  ),
};
