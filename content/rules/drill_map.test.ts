import { expect, test } from 'vitest';
import { areNeighbours, DRILL_CELLS } from './drill_map';

test.each([
  [1, [2, 3]],
  [2, [1, 3, 4, 5]],
  [11, [7, 12, 16]],
  [13, [8, 9, 12, 14, 17, 18]],
  [25, [23, 24]],
])('one step leads from cell %i to %j', (from, to) => {
  expect(DRILL_CELLS.flatMap((_, index) => (areNeighbours(from, index + 1) ? index + 1 : []))).toEqual(to);
});
