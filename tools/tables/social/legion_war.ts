import { CURRENCY, ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import type { Attributes, Band } from '../../../content/tables/forms';
import { rewardsFrom, type Thing } from '../rows';

/** What the war for the mines asks for. */
const SUPPLIES = [ITEM.pickaxe, ITEM.minersLamp, ITEM.rations];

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
const coins = (count: number): Thing => [CURRENCY.legionCoin, count];
const merit = (count: number): Thing => [CURRENCY.contribution, count];

export const warpointrwd = [
  { condition: 20, reward: rewards.add(coins(45), merit(120)) },
  { condition: 50, reward: rewards.add(coins(45), [ITEM.flagCloth, 10]) },
  { condition: 100, reward: rewards.add(coins(60), merit(180), [ITEM.drumstick, 20]) },
  { condition: 180, reward: rewards.add(coins(75), [ITEM.flagSoul, 6], [ITEM.flagCloth, 10]) },
  { condition: 240, reward: rewards.add(coins(120), ...SUPPLIES.map((id): Thing => [id, 2])) },
];

export const warrolerwd = [
  { rank: [1, 1], reward: rewards.add(coins(300), merit(600), [CURRENCY.gold, 50]) },
  { rank: [2, 3], reward: rewards.add(coins(240), merit(480), [CURRENCY.gold, 30]) },
  { rank: [4, 10], reward: rewards.add(coins(180), merit(360)) },
  { rank: [11, 30], reward: rewards.add(coins(120), merit(240)) },
  { rank: [31, 100], reward: rewards.add(coins(75), merit(150)) },
  { rank: [101, 999], reward: rewards.add(coins(45), merit(90)) },
];

export const reward = rewards.rows;
