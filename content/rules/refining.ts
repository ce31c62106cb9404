import type { SoulrefineRow } from '../tables/gear/gear.rows';
import type { ReadTable } from './gear';

/** A line that luck can give. */
export type LineChoice = SoulrefineRow & { id: number };

/** How many lines a war soul or a trigram has, which ones, and what new ones cost. */
export const refiningOf = (read: ReadTable, id: number) => read('soul')?.[id] ?? read('trigram')?.[id] ?? {};

/** All lines that it can get, with their numbers. */
export function lineChoices(read: ReadTable, id: number): LineChoice[] {
  const rows = read(read('soul')?.[id] ? 'soulrefine' : 'trigramrefine');
  return (refiningOf(read, id).refineid ?? []).flatMap(line => (rows?.[line] ? [{ ...rows[line], id: line }] : []));
}
