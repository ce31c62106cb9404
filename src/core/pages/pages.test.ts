/*
 * Drives the page view, its arrows and the stepper of a list through the engine itself: touches
 * are posted as input, and time passes only as the tests step it. Both tests build their nodes
 * under the one shared scene, which is emptied after each.
 */
import { afterEach, expect, it } from 'vitest';
import { engine, input, Layout, Node, Scroll, scene } from '../../engine';
import { PageMove } from './page_move';
import { PageView } from './page_view';
import { ScrollOffset } from './scroll_offset';

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

function pass(seconds: number): void {
  // One second makes 50 steps of 0.02, so that movements run through their middle states.
  for (let left = Math.round(seconds * 50); left > 0; left--) engine.step(0.02);
}

function block(width: number, height = 100): Node {
  const node = new Node();
  node.setSize(width, height);
  return node;
}

function makePages(count: number) {
  const node = block(200);
  const pages = node.addComponent(PageView);
  for (let i = 0; i < count; i++) pages.addPage(block(200));
  const arrows = node.addComponent(PageMove);
  // PageMove reads these in onLoad, so they are set before the node joins the scene.
  Object.assign(arrows, { pageView: pages, left: new Node(), right: new Node() });
  scene.addChild(node);
  const shown = () => pages.getPages().flatMap(({ active }, index) => (active ? index : []));
  return { pages, shown, arrows: () => [arrows.left.active, arrows.right.active] };
}

function drag(from: number, to: number): void {
  for (const [type, x] of [
    ['touch-start', from],
    ['touch-move', to],
  ] as const) {
    input.post(type, 1, { x, y: 0 });
    engine.step(0.02);
  }
}

function letGo(x: number): void {
  input.post('touch-end', 1, { x, y: 0 });
  engine.step(0.02);
}

it('shows the pages in sight, and turns to the one that was pulled in', () => {
  const { pages, shown, arrows } = makePages(3);
  expect([shown(), arrows()]).toEqual([[0], [false, true]]);
  pages.node.active = false;
  pages.node.active = true;
  // The finger goes 60 to the left, so page 0 still fills 140 of the 200 and page 1 the rest.
  drag(90, 30);
  expect([pages.offset.x, shown()]).toEqual([60, [0, 1]]);
  // A pull of 60 / 200 = 0.3 is over the 0.2 that turns a page.
  letGo(30);
  pass(1);
  expect([pages.getCurrentPageIndex(), pages.offset.x, shown(), arrows()]).toEqual([1, 200, [1], [true, true]]);
  // Only 20 / 200 = 0.1 back, so page 1 returns to its place.
  drag(0, 20);
  letGo(20);
  pass(1);
  expect([pages.getCurrentPageIndex(), shown()]).toEqual([1, [1]]);
  pages.scrollSensitivity = 2;
  drag(50, 0);
  expect(pages.offset.x).toBe(300);
  // Pulled 100 / 200 = 0.5 on, the view turns to page 2; removing that page then clamps the index
  // to 1.
  letGo(0);
  pages.removePageAtIndex(2);
  expect([pages.getCurrentPageIndex(), arrows()]).toEqual([1, [true, false]]);
  pages.destroyAllPages();
  expect([pages.getPages(), arrows()]).toEqual([[], [false, false]]);
});

it('steps a list by one item, and shows the arrows that lead on', () => {
  const node = block(250);
  const content = new Node();
  content.addComponent(Layout).type = 'horizontal';
  for (let i = 0; i < 5; i++) content.addChild(block(100));
  node.addChild(content);
  const scroll = node.addComponent(Scroll);
  Object.assign(scroll, { horizontal: true, vertical: false });
  const steps = node.addComponent(ScrollOffset);
  Object.assign(steps, { scrollView: scroll, left: new Node(), right: new Node() });
  scene.addChild(node);
  const state = () => {
    // A step takes 0.5 seconds, so it has ended by then.
    pass(1);
    return [scroll.offset.x, steps.left?.active, steps.right?.active];
  };
  expect(state()).toEqual([0, false, true]);
  // Each move starts where the one before it ended. The view is 250 wide and the items 100: the
  // first to end beyond 250 ends at 300, which gives 50. From 250, item 3 is already in full view,
  // so nothing moves.
  const ways = [
    [() => steps.scrollRight(), [50, true, true]],
    [() => steps.scrollRight(), [150, true, true]],
    [() => steps.scrollLeft(), [100, true, true]],
    [() => steps.scrollIndexToRight(4), [250, true, false]],
    [() => steps.scrollToIndex(3), [250, true, false]],
    [() => steps.scrollToIndex(0), [0, false, true]],
  ] as const;
  for (const [move, expected] of ways) {
    move();
    expect(state()).toEqual(expected);
  }
});
