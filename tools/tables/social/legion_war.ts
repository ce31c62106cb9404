import { Attribute } from '../../../content/rules/attributes';
import type { Attributes, Band, Rewards } from '../../../content/tables/forms';
import { currency, items } from '../rows';

const [GOLD, CONTRIBUTION, LEGION_COIN] = [1, 9, 12];
const [CLOTH, SOUL, DRUMSTICK] = [1071, 1072, 1073];
/** What the war for the mines asks for. */
const SUPPLIES = [1147, 1148, 1149];
const FIRST_REWARD = 57_200;

export const alliscene = [
  { name: '前营', lv: 1, countlimit: 0, score: 10 },
  { name: '中军', lv: 2, countlimit: 20, score: 12 },
  { name: '主城', lv: 3, countlimit: 40, score: 15 },
];

/** Victories in a row make careless, defeats make angry. */
const MORALE: [row: Band, attack: number][] = [
  [[3, 5], -500],
  [[6, 99], -1500],
  [[-5, -3], 500],
  [[-99, -6], 1500],
];
export const linkwinbuff = MORALE.map(([wincount, attack]) => ({
  wincount,
  attr: [[Attribute.Attack, attack]] as Attributes,
}));

const rewards: { rewardDefs: Rewards }[] = [];
const named = (...things: Rewards[]): number =>
  FIRST_REWARD + rewards.push({ rewardDefs: things.flat() as Rewards }) - 1;
const coins = (count: number) => currency(LEGION_COIN, count);
const merit = (count: number) => currency(CONTRIBUTION, count);

export const warpointrwd = [
  { condition: 20, reward: named(coins(15), merit(40)) },
  { condition: 50, reward: named(coins(15), items([CLOTH, 5])) },
  { condition: 100, reward: named(coins(20), merit(60), items([DRUMSTICK, 10])) },
  { condition: 180, reward: named(coins(25), items([SOUL, 3], [CLOTH, 5])) },
  { condition: 300, reward: named(coins(40), items(...SUPPLIES.map((id): [number, number] => [id, 2]))) },
];

export const warrolerwd = [
  { rank: [1, 1], reward: named(coins(100), merit(200), currency(GOLD, 50)) },
  { rank: [2, 3], reward: named(coins(80), merit(160), currency(GOLD, 30)) },
  { rank: [4, 10], reward: named(coins(60), merit(120)) },
  { rank: [11, 30], reward: named(coins(40), merit(80)) },
  { rank: [31, 100], reward: named(coins(25), merit(50)) },
  { rank: [101, 999], reward: named(coins(15), merit(30)) },
];

export const reward = Object.fromEntries(rewards.map((row, place) => [FIRST_REWARD + place, row]));
