import type { RatedAttributes } from '../../../../../content/tables/forms';

/** Adds up attributes in the order in which they first appear. Percentages stand apart from plain values. */
export function _getSameList(list: RatedAttributes): RatedAttributes {
  const merged = new Map<string, RatedAttributes[number]>();
  for (const [attribute, value, percent] of list) {
    const kind = `${attribute} ${!!percent}`;
    const before = merged.get(kind);
    merged.set(kind, [attribute, (before?.[1] ?? 0) + value, before?.[2] ?? percent]);
  }
  return [...merged.values()];
}
