import type { Point } from '../../../engine';

/** Room of a place, where heroes and flags can be dropped. */
export const ROOM = { width: 210, height: 230 };
/** From the middle of a place down to the feet of who stands there. */
export const FEET = -80;
/** Middles of the places on the field: the front row from top to bottom, then the one behind it. */
export const PLACES: readonly Point[] = [
  { x: 148, y: 190 },
  { x: 138, y: -65 },
  { x: 128, y: -320 },
  { x: -128, y: 190 },
  { x: -138, y: -65 },
  { x: -148, y: -320 },
];

/** How far the front row and the one behind it have moved to the right. */
export type Shifts = readonly [front: number, back: number];

export const rowOf = (place: number) => (place < PLACES.length / 2 ? 0 : 1);

/** The place at a point of the field, -1 where there is none. */
export function placeAt({ x, y }: Point, shifts: Shifts = [0, 0]): number {
  const isNear = (middle: Point, place: number) =>
    Math.abs(x - middle.x - shifts[rowOf(place)]) <= ROOM.width / 2 && Math.abs(y - middle.y) <= ROOM.height / 2;
  return PLACES.findIndex(isNear);
}
