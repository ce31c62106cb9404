import { expect, it } from 'vitest';
import { healthShare } from './health_bar';

const BOXES = [0, 20, 40, 60, 80];

it.each([
  [50, BOXES, 2.5 / 5],
  [90, BOXES, 4.5 / 5],
  [80, BOXES, 4 / 5],
  [100, BOXES, 1],
  [0, BOXES, 0],
  [10, [20, 60], 0],
  [80, [20, 60], 1.5 / 2],
  [30, [], 1],
])('%d % with boxes at %j', (percent, thresholds, share) => {
  expect(healthShare(percent, thresholds)).toBe(share);
});
