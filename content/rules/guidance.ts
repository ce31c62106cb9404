import type { TongrateRow } from '../tables/city/city.rows';
import { WHOLE } from './attributes';

/** The share that a guide takes of a painting's reward, by the seconds that he stayed. */
export function shareOfGuide(time = 0, rates: readonly TongrateRow[]): number {
  if (!time) return 0;
  const row = rates.find(({ time: [from, to] = [0, 0] }) => from <= time && time <= to) ?? rates.at(-1);
  return row?.rate ?? 0;
}

/** So much of each thing: whole ones only, and nothing of what does not come to one. */
export const partOf = <Thing extends { count: number }>(things: readonly Thing[], share: number): Thing[] =>
  things
    .map(thing => ({ ...thing, count: Math.floor((thing.count * share) / WHOLE) }))
    .filter(({ count }) => count > 0);
