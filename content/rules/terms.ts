// How players read counts, levels and places: the same on screens, in letters and in tables.

export const countText = (count: number | string): string => `×${count}`;

export const levelText = (level: number | string): string => `${level}级`;

/** From here on nobody counts any more. */
const ENDLESS = 999;

/** A place in a ranking, or some: "第4–10名". The last places have no end. */
export function placesText(first: number, last = first): string {
  if (first === last) return `第${first}名`;
  return last < 0 || last >= ENDLESS ? `第${first}名及以后` : `第${first}–${last}名`;
}
