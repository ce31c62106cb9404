import { afterEach, expect, it } from 'vitest';
import { engine } from '../engine';
import { Node } from '../node';
import { scene } from '../scene';
import { Align } from './align';
import { Layout } from './layout';

function box(parent: Node, width: number, height: number): Node {
  const node = new Node();
  node.setSize(width, height);
  parent.addChild(node);
  return node;
}

const places = (parent: Node) => parent.children.map(child => [child.x, child.y]);

afterEach(() => {
  scene.destroyAllChildren();
  engine.step(0);
});

it('keeps distances to the edges of a parent that changes', () => {
  const parent = box(scene, 100, 100);
  const corner = new Node();
  corner.setSize(20, 20);
  Object.assign(corner.addComponent(Align), { right: 5, top: 5 });
  const bar = new Node();
  bar.setSize(1, 10);
  Object.assign(bar.addComponent(Align), { left: 10, right: 10, centerY: 0 });
  parent.addChild(corner);
  parent.addChild(bar);
  expect([corner.x, corner.y, bar.width]).toEqual([35, 35, 80]);
  parent.setSize(200, 60);
  engine.step(0);
  expect([corner.x, corner.y, bar.width]).toEqual([85, 15, 180]);
});

it('keeps a mirrored node inside its parent', () => {
  const parent = box(scene, 100, 100);
  const arrow = new Node();
  arrow.setSize(20, 10);
  arrow.anchorX = 0;
  arrow.setScale(-1, 1);
  Object.assign(arrow.addComponent(Align), { left: 0, top: 0 });
  parent.addChild(arrow);
  expect([arrow.x, arrow.y]).toEqual([-30, 45]);
});

it('lays out rows, columns and grids, and follows its children', () => {
  const parent = box(scene, 100, 0);
  const layout = parent.addComponent(Layout);
  Object.assign(layout, { spacingX: 10, spacingY: 5, padTop: 2, padLeft: 4 });
  for (const width of [40, 40, 40]) box(parent, width, 20);
  engine.step(0);
  expect([parent.width, parent.height]).toEqual([44, 72]);
  expect(places(parent)).toEqual([
    [2, 24],
    [2, -1],
    [2, -26],
  ]);
  parent.children[1].active = false;
  engine.step(0);
  expect(parent.height).toBe(47);
  parent.children[1].active = true;
  layout.type = 'grid';
  parent.width = 100;
  layout.updateLayout();
  expect(parent.height).toBe(47);
  expect(places(parent)).toEqual([
    [-26, 11.5],
    [24, 11.5],
    [-26, -13.5],
  ]);
  layout.type = 'horizontal';
  layout.updateLayout();
  expect(parent.width).toBe(144);
  const order = () => [...parent.children].sort((a, b) => a.x - b.x);
  const usual = order();
  layout.reverse = true;
  layout.updateLayout();
  expect(order()).toEqual(usual.reverse());
});
