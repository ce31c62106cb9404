/*
 * Pins down the notation by reading short scores on a base of 100 hertz at one beat a second, so
 * that beats and seconds are the same number.
 */
import { expect, test } from 'vitest';
import { read } from './notation';

/** Beats and half tones above step 1, at a beat a second. */
const notes = (score: string) =>
  read(score, 100, 60).map(([start, hertz, seconds, , from]) => [
    Number(start.toFixed(2)),
    Math.round(12 * Math.log2(hertz / 100)),
    Number(seconds.toFixed(2)),
    ...(from ? ['slides'] : []),
  ]);

// Step 5 lies 7 half tones up: a tick makes it 19, a comma -5. A dash lengthens the note before
// it, even across a bar sign.
test.each([
  [
    "1 - 0 5'",
    [
      [0, 0, 2],
      [3, 19, 1],
    ],
  ],
  [
    '(1 2) (0 (3 5,)) 0 0 | /1 0 0 0',
    [
      [0, 0, 0.5],
      [0.5, 2, 0.5],
      [1.5, 4, 0.25],
      [1.75, -5, 0.25],
      [4, 0, 1, 'slides'],
    ],
  ],
  ['0 0 0 1 | - 0 0 0', [[3, 0, 2]]],
  [
    '1+5 0 0 0',
    [
      [0, 0, 1],
      [0.01, 7, 1],
    ],
  ],
])('%s', (score, expected) => {
  expect(notes(score)).toEqual(expected);
});

test('a rolled note is struck many times in its length', () => {
  const rolled = read('6= 0 0 0', 100, 60);
  expect(rolled.length).toBeGreaterThan(8);
  // The strokes share the one beat of the note and do not lengthen it.
  expect(rolled.reduce((sum, [, , seconds]) => sum + seconds, 0)).toBeCloseTo(1);
});

test.each([
  ['1 2 3 | 1 2 3 4', '3 beats in the bar 1 2 3'],
  ['1 2 3 9', '"9" is no note'],
])('refuses %s', (score, reason) => {
  expect(() => read(score, 100, 60)).toThrow(reason);
});
