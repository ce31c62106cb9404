/*
 * Compares the distinct x and y values of a mesh's corners with expected ones, for several kinds
 * of sprite and fill.
 */
import { expect, it } from 'vitest';
import { type Inset, Picture, SpriteFrame } from '../assets/picture';
import { Sprite } from '../widgets/sprite';
import { spriteMesh } from './sprite_mesh';

const AREA = { x: -50, y: -20, width: 100, height: 40 };

/** Places of the corners in one direction, each once. */
function edges(values: number[], axis: 0 | 1): number[] {
  // Positions alternate x and y, so axis 0 takes the even indices.
  return [...new Set(values.filter((_, i) => i % 2 === axis))].sort((a, b) => a - b);
}

// Insets run left, right, top, bottom. Side borders alone scale with the height, 40 / 20 = 2, so 5
// becomes 10. Filling from 1 by -0.25 keeps the upper quarter: 10 of 40 units.
it.each<[string, Inset | null, Partial<Sprite>, number[], number[]]>([
  ['whole', null, {}, [-50, 50], [-20, 20]],
  ['with borders', [5, 6, 3, 4], {}, [-50, -45, 44, 50], [-20, -17, 16, 20]],
  ['scaled in height, its side borders too', [5, 5, 0, 0], {}, [-50, -40, 40, 50], [-20, 20]],
  ['repeated', null, { type: 'tiled' }, [-50, -10, 30, 50], [-20, 0, 20]],
  ['from the left', null, { type: 'filled', fillRange: 0.3 }, [-50, -20], [-20, 20]],
  [
    'from the top',
    null,
    { type: 'filled', fillType: 'vertical', fillStart: 1, fillRange: -0.25 },
    [-50, 50],
    [-20, -10],
  ],
  ['round', null, { type: 'filled', fillType: 'radial', fillRange: 0.25 }, [0, 50], [-20, 0]],
])('draws a picture %s', (_, inset, fields, xs, ys) => {
  // At 2 pixels a unit the frame measures 40 by 20 units.
  const frame = new SpriteFrame(new Picture('', 80, 40), undefined, 2, inset);
  const { positions } = spriteMesh(Object.assign(new Sprite(), fields), frame, AREA);
  const round = (values: number[]) => values.map(value => expect.closeTo(value));
  expect(edges(positions, 0)).toEqual(round(xs));
  expect(edges(positions, 1)).toEqual(round(ys));
});

it('makes borders smaller where both do not fit', () => {
  // Borders of 30 and 10 have only 20 units, so they halve to 15 and 5, and the empty middle is
  // dropped.
  const frame = new SpriteFrame(new Picture('', 80, 40), undefined, 2, [30, 10, 0, 0]);
  const { positions } = spriteMesh(new Sprite(), frame, { x: 0, y: 0, width: 20, height: 20 });
  expect(edges(positions, 0)).toEqual([0, 15, 20]);
});
