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
  { condition: 20, reward: rewards.add(coins(45), merit(120)) },
  { condition: 50, reward: rewards.add(coins(45), [CLOTH, 10]) },
  { condition: 100, reward: rewards.add(coins(60), merit(180), [DRUMSTICK, 20]) },
  { condition: 180, reward: rewards.add(coins(75), [SOUL, 6], [CLOTH, 10]) },
  { condition: 300, reward: rewards.add(coins(120), ...SUPPLIES.map((id): Thing => [id, 2])) },
];

export const warrolerwd = [
  { rank: [1, 1], reward: rewards.add(coins(300), merit(600), [GOLD, 50]) },
  { rank: [2, 3], reward: rewards.add(coins(240), merit(480), [GOLD, 30]) },
  { rank: [4, 10], reward: rewards.add(coins(180), merit(360)) },
  { rank: [11, 30], reward: rewards.add(coins(120), merit(240)) },
  { rank: [31, 100], reward: rewards.add(coins(75), merit(150)) },
  { rank: [101, 999], reward: rewards.add(coins(45), merit(90)) },
];

export const reward = rewards.rows;
