/*
 * Checks which listeners hear of a finger and in what order, by running the engine's own input
 * stage on small scenes. Square boxes are put into the shared scene and made to write what they
 * hear into one log. A touch empties that log, posts a single signal and runs a frame, so an
 * expectation shows only what the latest signal set off. A box reaches half its size to either
 * side of its x, and the numbers in the tests rest on that.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { engine } from './engine';
import type { TouchEvent, TouchType } from './input';
import { Node } from './node';
import { input, scene } from './scene';

const TYPES: TouchType[] = ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'];
let log: string[] = [];

function box(name: string, parent: Node, x: number, size: number): Node {
  const node = new Node(name);
  node.setSize(size, size);
  node.setPosition(x, 0);
  parent.addChild(node);
  return node;
}

function listen(node: Node, act?: (event: TouchEvent) => void, capture = false): Node {
  for (const type of TYPES) {
    node.on(
      type,
      (event: TouchEvent) => {
        // Written before `act` runs, so that whatever `act` sets off, such as a nested cancel,
        // stands after it in the log.
        log.push(`${node.name}${capture ? ' captures' : ''} ${type.slice(6)}`);
        act?.(event);
      },
      node,
      capture,
    );
  }
  return node;
}

function touch(type: TouchType, x: number): string[] {
  log = [];
  // One finger id serves all tests: a press that a test leaves unreleased is replaced by the next
  // touch-start.
  input.post(type, 1, { x, y: 0 });
  engine.step(0);
  return log;
}

beforeEach(() => scene.setSize(1000, 1000));
afterEach(() => {
  scene.destroyAllChildren();
  // Destroyed nodes leave the tree only at the end of a frame; without this step they would still
  // be the scene's children when the next test begins.
  engine.step(0);
});

it('goes to the topmost listener and ends there only when released inside', () => {
  listen(box('below', scene, 0, 200));
  const top = listen(box('top', scene, 0, 50));
  box('deaf', scene, 0, 100);
  expect(touch('touch-start', 10)).toEqual(['top start']);
  expect(touch('touch-move', 40)).toEqual(['top move']);
  expect(touch('touch-end', 40)).toEqual(['top cancel']);
  touch('touch-start', 10);
  // The reach of 25 becomes 50 while the finger is down: a release at 40 is now inside, and a
  // press at 60 still misses it.
  top.scale = 2;
  expect(touch('touch-end', 40)).toEqual(['top end']);
  expect(touch('touch-start', 60)).toEqual(['below start']);
});

it('passes a press and keeps the release when the listener decides so', () => {
  listen(box('button', scene, 0, 100));
  listen(box('cover', scene, 0, 100), event => {
    event.swallow = event.type !== 'touch-start';
  });
  expect(touch('touch-start', 0)).toEqual(['cover start', 'button start']);
  expect(touch('touch-move', 0)).toEqual(['cover move']);
  expect(touch('touch-end', 0)).toEqual(['cover end', 'button cancel']);
});

it('reaches what lies beneath a listener that lets it pass, also when that one goes away with the press', () => {
  listen(box('button', scene, 0, 100));
  const layer = box('layer', scene, 0, 100);
  // The path is noted before the frame ends, so it still holds `layer`. On release `layer` stands
  // in for the destroyed cover, but the cover's own `swallowsTouches` decides, and the button gets
  // its end.
  const cover = listen(box('cover', layer, 0, 100), ({ type }) => type === 'touch-start' && cover.destroy());
  cover.swallowsTouches = false;
  expect(touch('touch-start', 10)).toEqual(['cover start', 'button start']);
  expect(touch('touch-end', 10)).toEqual(['button end']);
});

it('captures on the way down, bubbles on the way up, and stopping in capture keeps it from all below', () => {
  let guard = false;
  const list = listen(box('list', scene, 0, 200));
  listen(list, event => guard && event.stopPropagation(), true);
  listen(box('row', list, 0, 100));
  expect(touch('touch-start', 0)).toEqual(['list captures start', 'row start', 'list start']);
  touch('touch-end', 0);
  guard = true;
  expect(touch('touch-start', 0)).toEqual(['list captures start']);
  expect(touch('touch-end', 0)).toEqual([]);
});

it('is clipped by a node that clips, and can be taken from its target', () => {
  const list = box('list', scene, 0, 100);
  list.clips = true;
  listen(list, event => {
    // The cancel comes back to this same listener; the check of the type keeps it from cancelling
    // again without end.
    if (event.type === 'touch-move' && event.target !== list) input.cancel(event);
  });
  // Reaches from 10 to 110 within a list that ends at 50: a press at 80 is on the row but clipped
  // away.
  listen(box('row', list, 60, 100));
  expect(touch('touch-start', 80)).toEqual([]);
  expect(touch('touch-start', 40)).toEqual(['row start', 'list start']);
  expect(touch('touch-move', 30)).toEqual(['row move', 'list move', 'row cancel', 'list cancel']);
  expect(touch('touch-end', 30)).toEqual(['row end', 'list end']);
});
