/*
 * Follows parts through adding and taking, first with the card keeping what it got, then with it
 * empty.
 */
import { expect, it } from 'vitest';
import { Pieces } from './pieces';

it('brings each part of a picture once, and all of them again after a loss', () => {
  const [icon, within, whole] = [
    { x: 10, y: 10, width: 20, height: 20 },
    { x: 12, y: 10, width: 8, height: 20 },
    { x: 0, y: 0, width: 99, height: 99 },
  ];
  const pieces = new Pieces();
  // The copy is another object, so `holds` turns it down, not the set of known frames.
  expect([icon, within, { ...icon }].map(part => pieces.add(part))).toEqual([true, false, false]);
  expect(pieces.take(false)).toEqual([icon]);
  expect(pieces.take(false)).toEqual([]);
  expect(pieces.add(whole)).toBe(true);
  expect(pieces.take(true)).toEqual([icon, whole]);
  expect(pieces.take(false)).toEqual([]);
});
