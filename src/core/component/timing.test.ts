/*
 * Counts calls of `update` to see that a Timing sleeps when its work is done and wakes for more.
 */
import { expect, it, vi } from 'vitest';
import { engine, Node, scene } from '../../engine';
import { Timing } from './timing';

class Waiting extends Timing {}

it('gets updates while something of it runs, and again whenever something new begins', () => {
  const update = vi.spyOn(Timing.prototype, 'update');
  const node = new Node();
  scene.addChild(node);
  const waiting = node.addComponent(Waiting);
  const called = vi.fn();
  for (const times of [1, 2]) {
    waiting.delayFunction(called, 0.2);
    for (let frame = 0; frame < 9; frame++) engine.step(0.1);
    // A delay of 0.2 ends in the second frame; the other seven bring no update.
    expect([called.mock.calls.length, update.mock.calls.length]).toEqual([times, 2 * times]);
  }
  node.destroy();
});
