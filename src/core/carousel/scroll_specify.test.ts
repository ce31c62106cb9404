/*
 * Lays a ring with three slots in sight over ten numbers, turns it left and back again, and
 * compares position, entry, scale and middle flag of the slots from left to right. Engine steps
 * take the place of real time. A list shorter than the ring and an empty one follow at the end.
 */
import { afterEach, expect, it } from 'vitest';
import { Component, engine, Node, prefab, register, scene } from '../../engine';
import { VexascrollSpecify } from './scroll_specify';

class ring_item extends Component {
  shown = 0;
  isMiddle = false;
  initData(_index: number, entry: number): void {
    this.shown = entry;
  }
  showMiddle(isMiddle: boolean): void {
    this.isMiddle = isMiddle;
  }
}
register(ring_item);

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it('turns without an end, and refills the slot that leaves', () => {
  const node = new Node();
  const ring = node.addComponent(VexascrollSpecify);
  const pfItem = prefab(ring_item, () => ({ type: 'node', props: {}, children: [] }));
  // `onLoad` builds the slots from these values, so they are set before the node joins the scene;
  // 3 in sight and 2 hidden make 5.
  Object.assign(ring, { pfItem, content: node, showNum: 3, spacingX: 10 });
  scene.addChild(node);
  ring.showList([0, 1, 2, 3, 4, 5, 6, 7, 8, 9]);
  const slots = () =>
    [...node.children]
      .sort((one, other) => one.x - other.x)
      .map(({ x, children: [row] }) => {
        const { shown, isMiddle } = row.getComponent(ring_item)!;
        return [Math.round(x), shown, row.scale, isMiddle];
      });
  const entries = () => slots().map(([, shown]) => shown);
  const pass = (seconds: number) => {
    for (let left = Math.round(seconds * 50); left > 0; left--) engine.step(0.02);
  };
  const start = [
    [-20, 8, 0.5, false],
    [-10, 9, 0.5, false],
    [0, 0, 1, true],
    [10, 1, 0.5, false],
    [20, 2, 0.5, false],
  ];
  expect(slots()).toEqual(start);
  ring.leftScrollIndex();
  // Falls into the first step and is dropped, so the ring moves by one entry, not two.
  ring.leftScrollIndex();
  // One second outlasts the step and its pause, 0.5 + 0.1 s, so the next arrow counts again.
  pass(1);
  expect(entries()).toEqual([9, 0, 1, 2, 3]);
  ring.rightScrollIndex();
  pass(1);
  expect(slots()).toEqual(start);
  // -5 wraps to index 1 of 2: entry 2 stands in the middle and the list repeats to both sides.
  ring.showList([1, 2], -5);
  expect(entries()).toEqual([2, 1, 2, 1, 2]);
  ring.showList([]);
  ring.leftScrollIndex();
});
