import { afterEach, expect, it } from 'vitest';
import { engine } from '../engine';
import { Node } from '../node';
import { input, scene } from '../scene';
import { Button } from './button';
import { Scroll } from './scroll';

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

/** A view 100 high over a content of 500, with a button at the content's top. */
function makeScroll() {
  const node = new Node();
  node.setSize(100, 100);
  node.setPosition(50, 50);
  const content = new Node();
  content.setSize(100, 500);
  const row = new Node();
  row.setSize(100, 100);
  row.y = 200;
  const button = row.addComponent(Button);
  content.addChild(row);
  node.addChild(content);
  const scroll = node.addComponent(Scroll);
  scene.addChild(node);
  return { scroll, content, row, button };
}

function move(type: 'touch-start' | 'touch-move' | 'touch-end', y: number): void {
  input.post(type, 1, { x: 50, y });
  engine.step(0.02);
}

it('starts at the top, follows the finger, glides on and comes back from beyond the end', () => {
  const { scroll, content } = makeScroll();
  expect([content.y, scroll.maxOffset.y]).toEqual([-200, 400]);
  move('touch-start', 10);
  move('touch-move', 60);
  expect(scroll.offset.y).toBe(50);
  move('touch-move', 90);
  move('touch-end', 90);
  expect(scroll.offset.y).toBeGreaterThan(80);
  scroll.stopAutoScroll();
  scroll.scrollToBottom();
  scroll.drag(0, 100);
  expect(scroll.offset.y).toBeGreaterThan(400);
  for (let i = 0; i < 30; i++) engine.step(0.02);
  expect(scroll.offset.y).toBe(400);
});

it('fades towards an edge beyond which it goes on', () => {
  const { scroll } = makeScroll();
  const fades = [0, 10, 400].map(offset => {
    scroll.scrollToOffset(0, offset);
    return scroll.node.fades;
  });
  expect(fades).toEqual([
    [0, 0, 0, 28],
    [0, 10, 0, 28],
    [0, 28, 0, 0],
  ]);
});

it('lets a button be pressed, but not once the finger scrolls, and goes on when the row is put away', () => {
  const { scroll, row, button } = makeScroll();
  let clicks = 0;
  button.click = () => clicks++;
  move('touch-start', 50);
  move('touch-move', 55);
  move('touch-end', 55);
  expect(clicks).toBe(1);
  move('touch-start', 10);
  move('touch-move', 60);
  row.active = false;
  const before = scroll.offset.y;
  move('touch-move', 70);
  move('touch-end', 70);
  expect([clicks, scroll.offset.y - before >= 10]).toEqual([1, true]);
});
