/*
 * Checks progressOf before, during and at the end of a march.
 */
import { expect, test } from 'vitest';
import { progressOf } from './march_time';

const march = { to: [1, 2, 3], stime: 100, etime: 130 };

// At 115, 15 of 30 seconds have passed: floor(15 / 10) gives step 1, and 15 - 10 * 1 leaves 5 for
// it.
test.each([
  [95, { step: 0, first: 10, each: 10 }],
  [115, { step: 1, first: 5, each: 10 }],
  [120, { step: 2, first: 10, each: 10 }],
  [130, { step: 0, first: 0, each: 0 }],
])('a march is where it has to be at %i', (now, progress) => {
  expect(progressOf(march, now)).toEqual(progress);
});

test('steps of broken seconds come out even', () => {
  const { step, first } = progressOf({ to: [1, 2, 3], stime: 0, etime: 10 }, 7);
  expect(step).toBe(2);
  expect(first).toBeCloseTo(3);
});
