import { expect, it } from 'vitest';
import { coverAround, within } from './holes';

const WINDOW = { width: 720, height: 1280 };
const rect = (x: number, y: number, width: number, height: number) => ({ x, y, width, height });

it('covers all but the hole', () => {
  expect(coverAround([rect(100, 200, 50, 40)], WINDOW)).toEqual([
    rect(0, 0, 720, 200),
    rect(0, 200, 100, 40),
    rect(150, 200, 570, 40),
    rect(0, 240, 720, 1040),
  ]);
});

it.each([
  ['begins before the window', rect(-10, 100, 100, 50), rect(0, 100, 100, 50)],
  ['ends behind it', rect(700, 1200, 100, 100), rect(700, 1200, 20, 80)],
])('cuts a hole that %s', (_what, hole, cut) => {
  expect(within(WINDOW, [hole])).toEqual([cut]);
});
