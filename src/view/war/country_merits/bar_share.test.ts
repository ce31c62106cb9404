import { expect, test } from 'vitest';
import { barShare } from './bar_share';

test.each([
  [0, 0],
  [10, 0.125],
  [20, 0.25],
  [35, 0.375],
  [200, 1],
  [999, 1],
])('with %i exploits the bar is filled to %f', (exploits, share) => {
  expect(barShare(exploits, [20, 50, 90, 200])).toBeCloseTo(share);
});
