import type { Rect } from '../../../engine';

interface Size {
  width: number;
  height: number;
}

/** A cell that meets a hole only with its edge is none of it. */
const SHRINK = 1;

/** Cuts holes to the window; one that begins before it keeps its size. */
export function within({ width, height }: Size, holes: readonly Rect[]): Rect[] {
  return holes.map(hole => {
    const x = Math.max(0, hole.x);
    const y = Math.max(0, hole.y);
    return { x, y, width: Math.min(hole.width, width - x), height: Math.min(hole.height, height - y) };
  });
}

/** The smallest rectangle that holds all of them. */
export function around(rects: readonly Rect[]): Rect {
  const [x, y] = [Math.min(...rects.map(rect => rect.x)), Math.min(...rects.map(rect => rect.y))];
  const width = Math.max(...rects.map(rect => rect.x + rect.width)) - x;
  const height = Math.max(...rects.map(rect => rect.y + rect.height)) - y;
  return { x, y, width, height };
}

const stops = (values: number[]) => [...new Set(values)].sort((a, b) => a - b);

/** Rectangles that cover a window all but for its holes: row by row from the bottom, each as long as it can be. */
export function coverAround(holes: readonly Rect[], { width, height }: Size): Rect[] {
  const columns = stops([0, width, ...holes.flatMap(hole => [hole.x, hole.x + hole.width])]);
  const rows = stops([0, height, ...holes.flatMap(hole => [hole.y, hole.y + hole.height])]);
  const isOpen = (left: number, right: number, bottom: number, top: number) =>
    holes.some(
      hole =>
        left <= hole.x + hole.width - SHRINK &&
        right >= hole.x + SHRINK &&
        bottom <= hole.y + hole.height - SHRINK &&
        top >= hole.y + SHRINK,
    );
  const cover: Rect[] = [];
  for (let row = 1; row < rows.length; row++) {
    const [bottom, top] = [rows[row - 1], rows[row]];
    let run: Rect | undefined;
    for (let column = 1; column < columns.length; column++) {
      const [left, right] = [columns[column - 1], columns[column]];
      if (isOpen(left, right, bottom, top)) run = undefined;
      else if (run) run.width = right - run.x;
      else {
        run = { x: left, y: bottom, width: right - left, height: top - bottom };
        cover.push(run);
      }
    }
  }
  return cover;
}
