import type { SoulrefineRow } from '../tables/gear/gear.rows';
import type { ReadTable } from './gear';

/** A line that luck can give. */
type Choice = SoulrefineRow & { id: number };

/** All lines that a war soul or a trigram can get, with their numbers. */
export function refineRows(read: ReadTable, id: number): Choice[] {
  const soul = read('soul')?.[id];
  const rows = soul ? read('soulrefine') : read('trigramrefine');
  const ids = (soul ?? read('trigram')?.[id])?.refineid ?? [];
  return ids.flatMap(row => (rows?.[row] ? [{ ...rows[row], id: row }] : []));
}
