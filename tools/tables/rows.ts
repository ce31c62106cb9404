import { countFor } from '../../content/rules/values';
import type { Rewards } from '../../content/tables/forms';

export const QUALITIES = [1, 2, 3, 4, 5, 6, 7];

/** From first to last. */
export const span = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** A price or a reward: ids of items with their counts. */
export const items = (...things: [id: number, count: number][]): Rewards =>
  things.map(([id, count]) => ({ type: 'item', value: `${id}:${count}` }));

export const currency = (id: number, count: number): Rewards => [{ type: 'currency', value: `${id}:${count}` }];

const LAST_CURRENCY = 22;

/** Things that are worth so much gold together, each as much as the others. */
export const worth = (gold: number, ...ids: number[]): Rewards =>
  ids.map(id => {
    const type = id > LAST_CURRENCY ? 'item' : 'currency';
    return { type, value: `${id}:${countFor(gold / ids.length, id)}` };
  });
