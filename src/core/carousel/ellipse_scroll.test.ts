/*
 * Runs a ring of items by calls and by posted touches, then compares where the items stand, how
 * they are tinted and which callbacks came. At 400 by 100 with a depth of 0.5, the front is (0,
 * -50) at scale 1 and the back (0, 50) at scale 0.5. Angles are in radians. Four items stand a
 * quarter turn apart, so another one is nearest to the front once the ring has turned by more than
 * π/4, about 0.79.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { engine, input, Node, scene, WHITE } from '../../engine';
import { EllipseScroll } from './ellipse_scroll';

const FRAME = 1 / 60;

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

/** A ring of radius 200 with the world's origin in its middle. */
function makeRing(count = 4) {
  const node = new Node();
  node.setSize(600, 600);
  const content = new Node();
  node.addChild(content);
  for (let i = 0; i < count; i++) {
    const item = new Node(String(i));
    item.setSize(50, 50);
    item.addChild(new Node());
    content.addChild(item);
  }
  const ring = node.addComponent(EllipseScroll);
  // A layout does nothing while width or height is 0, so they are set before the node joins the
  // scene.
  Object.assign(ring, { content, width: 400, height: 100, depth: 0.5 });
  scene.addChild(node);
  // Sorted by name, because the order of the children changes with their zIndex. Adding 0 turns -0
  // into 0, which toEqual tells apart.
  const places = () =>
    [...content.children]
      .sort((a, b) => Number(a.name) - Number(b.name))
      .map(({ x, y, scale }) => [x, y, scale].map(value => Math.round(value * 100) / 100 + 0));
  return { ring, content, places, item: (name: number) => content.find(name) as Node };
}

/**
 * A height of -200 is inside the ring's node, which reaches down to -300, but below the front
 * item, which ends at -75: the touch hits no item.
 */
function touch(type: 'touch-start' | 'touch-move' | 'touch-end', x: number, seconds = FRAME): void {
  input.post(type, 1, { x, y: -200 });
  engine.step(seconds);
}

function pass(seconds: number): void {
  for (let time = 0; time < seconds; time += FRAME) engine.step(FRAME);
}

it('stands its items on an ellipse, the first in front, and tells so once things have settled', () => {
  const { ring, places, item, content } = makeRing();
  const added = vi.fn();
  ring.setAddContentCall(added);
  pass(0.2);
  // A second layout before the first was told of must not lead to two calls.
  ring._setCentent();
  pass(0.2);
  expect(added).not.toHaveBeenCalled();
  pass(0.2);
  expect(added.mock.calls).toEqual([[{ node: item(0), index: 0 }]]);
  // Scale falls with height: 1 - (50 + y) * 0.5 / 100, which is 0.75 at y = 0.
  expect(places()).toEqual([
    [0, -50, 1],
    [200, 0, 0.75],
    [0, 50, 0.5],
    [-200, 0, 0.75],
  ]);
  expect([content.children.at(-1), item(0).children[0].color, item(1).children[0].color]).toEqual([item(0), WHITE, 0]);

  const second = item(1);
  // Items 2 and 3 close up to places 1 and 2; the one put back gets 3, the number of items then
  // left, and not its old 1.
  ring.removeContent(1);
  ring.addContent(second);
  expect(content.children.map(({ name, _idx }) => `${name}:${_idx}`).sort()).toEqual(['0:0', '1:3', '2:1', '3:2']);
});

it('brings an item to the front and tells of it', () => {
  const { ring, item, places } = makeRing();
  const ended = vi.fn();
  ring.setScrollEndedCall(ended);
  ring.scrollToIndex(-1);
  expect(ring.getSelectIndex()).toBeUndefined();
  for (const [index, front] of [
    [5, 1],
    [3, 3],
  ]) {
    // The index wraps around: 5 among four items is item 1. The tint changes at once, before the
    // ring has turned.
    ring.scrollToIndex(index);
    expect([item(front).color, item(0).color]).toEqual([WHITE, 0]);
    pass(2);
    expect(ended).toHaveBeenLastCalledWith({ node: item(front), index: front });
    expect(places()[front]).toEqual([0, -50, 1]);
  }
  expect(ended).toHaveBeenCalledTimes(2);
});

it('follows the finger, spins on, and snaps', () => {
  const { ring, item } = makeRing();
  const moved = vi.fn();
  const ended = vi.fn();
  ring.setScrollMovedCall(moved);
  ring.setScrollEndedCall(ended);
  // Item 0 starts at -π/2, so adding π/2 gives the turn since then. The radii are 200 and 50; y
  // times 4 makes a circle of the ellipse.
  const angle = () => Math.atan2(item(0).y * 4, item(0).x) + Math.PI / 2;
  touch('touch-start', 0);
  touch('touch-move', 100, 0.05);
  expect(angle()).toBeCloseTo(0.25);
  touch('touch-move', 200, 0.05);
  expect(angle()).toBeCloseTo(0.5);
  // half a radian in the time of a move are 10 a second, of which each frame leaves half
  const turns = [0, 1, 2].map(frame => {
    const before = angle();
    if (frame) engine.step(0.05);
    else touch('touch-end', 200, 0.05);
    return angle() - before;
  });
  expect(turns.map(turn => Math.round(turn * 10_000) / 10_000)).toEqual([0.25, 0.125, 0.0625]);
  expect(ended).not.toHaveBeenCalled();
  pass(1);
  // The first three frames alone bring the turn to 0.5 + 0.4375 = 0.9375, past π/4, so item 3
  // comes round from the left to the front.
  expect(ended.mock.calls).toEqual([[{ node: item(3), index: 3 }]]);
  expect(moved.mock.calls.length).toBeGreaterThan(5);
});

it.each([
  ['rested', 0.15],
  ['came and went within a frame', 0],
])('snaps back when the finger %s', (_, seconds) => {
  const { ring, places } = makeRing();
  const ended = vi.fn();
  ring.setScrollEndedCall(ended);
  if (seconds) {
    touch('touch-start', 0);
    // A move of 80 turns the ring by 0.2, well below π/4: unless it spins on, item 0 stays nearest
    // to the front.
    touch('touch-move', 80);
  } else {
    // No step lies between these posts, so the whole drag is handled in one step of zero seconds.
    input.post('touch-start', 1, { x: 0, y: -200 });
    input.post('touch-move', 1, { x: 80, y: -200 });
  }
  touch('touch-end', 80, seconds);
  pass(1);
  expect(ended.mock.calls[0][0].index).toBe(0);
  expect(places()[0]).toEqual([0, -50, 1]);
});

it('takes the touch from the item that it started on', () => {
  const { item } = makeRing();
  const heard: string[] = [];
  for (const type of ['touch-start', 'touch-cancel']) item(0).on(type, () => heard.push(type));
  const drag = (x: number) => {
    input.post('touch-move', 1, { x, y: -50 });
    engine.step(FRAME);
  };
  input.post('touch-start', 1, { x: 0, y: -50 });
  drag(7);
  expect(heard).toEqual(['touch-start']);
  // A move of 7 leaves the press with the item; by 20 the ring has taken it, and the item hears of
  // that just once.
  drag(8);
  drag(20);
  expect(heard).toEqual(['touch-start', 'touch-cancel']);
});
