import type { Disk } from './disk';

/** A number that nobody of a kind has had before: what was lost or dissolved leaves none behind. `highest` is in use. */
export function newId(disk: Disk, kind: string, highest: number): number {
  const given = disk.open<Record<string, number>>('ids', () => ({}));
  given[kind] = Math.max(given[kind] ?? 0, highest) + 1;
  return given[kind];
}
