import { worth as thingsWorth } from '../../content/rules/values';
import currency from '../../content/tables/common/currency.json';
import type { Rewards } from '../../content/tables/forms';

export const QUALITIES = [1, 2, 3, 4, 5, 6, 7];

/** From first to last. */
export const span = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

export type Thing = readonly [id: number, count: number];

/** A price or a reward: so much of each thing, whether that is an item or a currency. */
export const amounts = (...things: Thing[]): Rewards =>
  things.map(([id, count]) => ({ type: id in currency ? 'currency' : 'item', value: `${id}:${count}` }));

/** Things that are worth so much gold together, each as much as the others. */
export const worth = (gold: number, ...ids: number[]): Rewards => amounts(...thingsWorth(gold, ...ids));

/** Rows of `reward` that are numbered from one on: `add` makes the next, and gives its number. */
export function rewardsFrom(first: number) {
  const rows: Record<number, { rewardDefs: Rewards }> = {};
  let next = first;
  const add = (...things: Thing[]): number => {
    rows[next] = { rewardDefs: amounts(...things) };
    return next++;
  };
  return { rows, add };
}
