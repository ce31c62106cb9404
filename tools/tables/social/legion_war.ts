import { Attribute } from '../../../content/rules/attributes';
import type { Attributes, Band } from '../../../content/tables/forms';
import { rewardsFrom, type Thing } from '../rows';

const [GOLD, CONTRIBUTION, LEGION_COIN] = [1, 9, 12];
const [CLOTH, SOUL, DRUMSTICK] = [1071, 1072, 1073];
/** What the war for the mines asks for. */
const SUPPLIES = [1147, 1148, 1149];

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

const rewards = rewardsFrom(57_200);
const coins = (count: number): Thing => [LEGION_COIN, count];
const merit = (count: number): Thing => [CONTRIBUTION, count];

export const warpointrwd = [
  { condition: 20, reward: rewards.add(coins(15), merit(40)) },
  { condition: 50, reward: rewards.add(coins(15), [CLOTH, 5]) },
  { condition: 100, reward: rewards.add(coins(20), merit(60), [DRUMSTICK, 10]) },
  { condition: 180, reward: rewards.add(coins(25), [SOUL, 3], [CLOTH, 5]) },
  { condition: 300, reward: rewards.add(coins(40), ...SUPPLIES.map((id): Thing => [id, 2])) },
];

export const warrolerwd = [
  { rank: [1, 1], reward: rewards.add(coins(100), merit(200), [GOLD, 50]) },
  { rank: [2, 3], reward: rewards.add(coins(80), merit(160), [GOLD, 30]) },
  { rank: [4, 10], reward: rewards.add(coins(60), merit(120)) },
  { rank: [11, 30], reward: rewards.add(coins(40), merit(80)) },
  { rank: [31, 100], reward: rewards.add(coins(25), merit(50)) },
  { rank: [101, 999], reward: rewards.add(coins(15), merit(30)) },
];

export const reward = rewards.rows;
