/*
 * Drives a ring in engine steps of 0.01 s until its run reports its end, then compares the number
 * of lights, the last slot, the next start and the time taken. The table covers plain, slowed,
 * rested and jumping runs; a separate test skips a run on its way.
 */
import { expect, test } from 'vitest';
import { engine, Node, scene } from '../../engine';
import { light_ring, type Pace } from './light_ring';

const QUICK: Pace = { laps: 3, tick: 0.05 };
const SLOWING: Pace = { laps: 3, tick: 0.1, slow: { steps: 3, tick: 0.4 }, stays: true };

/** Has the light run, and tells where it went, how long that took, and where the next run begins. */
function run(length: number, from: number, to: number, pace: Pace, skipAt = Number.POSITIVE_INFINITY) {
  const node = new Node();
  const ring = node.addComponent(light_ring);
  const lights: number[] = [];
  ring.slots = Array.from({ length }, (_, place) => ({ setLight: on => on && lights.push(place) }));
  ring.place = from;
  scene.addChild(node);
  let isOver = false;
  ring.runTo(to, pace, () => {
    isOver = true;
  });
  let steps = 0;
  for (; !isOver; steps++) {
    engine.step(0.01);
    if (steps === skipAt) ring.skip();
  }
  node.destroy();
  // Arrival lights the target once more after the last step, so one light is taken off.
  return { lights: lights.length - 1, last: lights[lights.length - 1], next: ring.place, seconds: steps / 100 };
}

test.each([
  [10, 0, 7, QUICK, { lights: 38, last: 7, next: 8, seconds: 1.9 }],
  [10, 8, 2, QUICK, { lights: 25, last: 2, next: 3, seconds: 1.25 }],
  [12, 0, 11, { laps: 5, tick: 0.1, rest: 0.3 }, { lights: 72, last: 11, next: 0, seconds: 7.5 }],
  [14, 5, 2, SLOWING, { lights: 54, last: 2, next: 2, seconds: 6.3 }],
  [11, 4, 10, { laps: 0, jumps: 17, tick: 0.1, rest: 0.3 }, { lights: 17, last: 10, next: 0, seconds: 2 }],
])('a ring of %i runs from %i to %i', (length, from, to, pace, expected) => {
  const { seconds, ...way } = run(length, from, to, pace);
  const { seconds: meant, ...rest } = expected;
  expect(way).toEqual(rest);
  // Summed ticks can miss zero by a rounding error and cost a further step, so a difference below
  // 0.05 s passes.
  expect(seconds).toBeCloseTo(meant, 1);
});

test('a tap skips the way, and nothing else', () => {
  // The skip comes after the step counted as 20, which is the 21st, hence 0.21 s.
  expect(run(10, 0, 7, QUICK, 20)).toMatchObject({ last: 7, next: 8, seconds: 0.21 });
});
