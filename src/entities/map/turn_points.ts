import type { Point } from '../../engine';

/** The first tiles of a way stay, so that a walker sets out in the right direction. */
const START = 3;
const EIGHTH = Math.PI / 4;

/** Those tiles of a way at which somebody turns who walks it. */
export function turnPoints(tiles: readonly Point[]): Point[] {
  const end = tiles.length - 1;
  const turns: Point[] = [];
  for (let at = end; at >= 0; at--) {
    if (at < START || at === end || !isStraight(turns[0], tiles[at], tiles[at - 1])) turns.unshift(tiles[at]);
  }
  return turns;
}

const isStraight = (a: Point, b: Point, c: Point) => (b.x - a.x) * (c.y - b.y) === (b.y - a.y) * (c.x - b.x);

/** The eighth of the circle into which a step leads: 0 up, 2 right, 4 down, 6 left. */
export function directionOf(from: Point, to: Point): number {
  const angle = Math.atan2(to.x - from.x, to.y - from.y);
  return (Math.ceil(angle / EIGHTH - 0.5) + 8) % 8;
}
