import { expect, it } from 'vitest';
import { reachedBoxes } from './boxes';

const boxes = [10, 20, 40].map(cond => ({ cond }));

it.each([
  [0, 0],
  [5, 0.5],
  [10, 1],
  [15, 1.5],
  [35, 2.75],
  [90, 3],
])('%i floors reach %d boxes', (floors, reached) => {
  expect(reachedBoxes(boxes, floors)).toBe(reached);
});
