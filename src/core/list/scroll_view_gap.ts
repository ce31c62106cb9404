/** A line of rows: where it would start if there were no gaps, and its length. */
export interface Line {
  start: number;
  length: number;
}

/** What shows at least of the next line, and what is missing at least of one, for a list to look as if it went on. */
const SEEN = 34;
const MISSING = 26;
/** Lower ones would lose the only text that they have. */
const LOWEST = 90;
/** By how much a gap may become wider for that, and what is left of it at least. */
const WIDER = 20;
const LEAST = 3;

/**
 * A list that ends between two lines looks as if it were all there is. Gives the gap, as near as can be to the usual
 * one, with which the view ends within a line, or the usual one if that would take too much.
 */
export function gapToGoOn(view: number, lines: readonly Line[], gap: number): number {
  const fitting = lines.flatMap(({ start, length }, before) => {
    if (!before || length < LOWEST) return [];
    const least = Math.ceil((view - start - length + MISSING) / before);
    const most = Math.floor((view - start - SEEN) / before);
    const nearest = Math.min(Math.max(gap, least), most);
    return nearest >= Math.min(gap, LEAST) && nearest <= gap + WIDER ? nearest : [];
  });
  return fitting.sort((a, b) => Math.abs(a - gap) - Math.abs(b - gap))[0] ?? gap;
}
