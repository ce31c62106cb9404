/*
 * Runs the node helpers on a chain of three nodes, built anew for each test because some tests
 * destroy or hide parts of it.
 */
import { beforeEach, expect, it } from 'vitest';
import { Node } from '../engine';
import * as nodes from './nodes';

let root: Node;
let child: Node;
let grandchild: Node;

beforeEach(() => {
  [root, child, grandchild] = ['root', 'child', 'grandchild'].map(name => new Node(name));
  root.addChild(child);
  child.addChild(grandchild);
  child.setPosition(10, 20);
  grandchild.setPosition(1, 2);
  grandchild._nickName = 'little';
  grandchild._tag = 7;
});

it('finds nodes by name, nickname and tag', () => {
  expect(nodes.seekNodeByName(root, 'child', 1)).toBe(child);
  // The grandchild lies two levels down, so a depth of 1 stops short of it.
  expect(nodes.seekNodeByName(root, 'grandchild', 1)).toBeNull();
  expect(nodes.seekNodeByName(root, 'little')).toBe(grandchild);
  expect(nodes.seekNodeByTag(root, '7')).toBe(grandchild);
  expect(nodes.seekNodeByTag(root, 8)).toBeNull();
});

it('destroys what carries a tag, but not the root', () => {
  // The root carries the tag as well and survives, because only what is below it is examined.
  root._tag = 7;
  nodes.removeNodeByTag(root, 7);
  expect([root, child, grandchild].map(node => node.isValid)).toEqual([true, true, false]);
});

it('hides and shows everything below', () => {
  const active = () => [root, child, grandchild].map(node => node.active);
  nodes.hideAllChild(root);
  expect(active()).toEqual([true, false, false]);
  nodes.setAllChildShow(root, true);
  expect(active()).toEqual([true, true, true]);
  // Unlike `hideAllChild`, this switches the given node too.
  nodes.setAllChildShow(root, false);
  expect(active()).toEqual([false, false, false]);
});

it('tells where a node stands for another', () => {
  // Offsets add up along the chain: 10 + 1 and 20 + 2.
  expect(nodes.convertToCurSpaceAR(root, grandchild)).toEqual({ x: 11, y: 22 });
  grandchild.destroy();
  expect(nodes.convertToCurSpaceAR(root, grandchild)).toEqual({ x: 0, y: 0 });
  expect(nodes.calculateDistanece({ x: 1, y: 1 }, { x: 4, y: 5 })).toBe(5);
  // The y difference is taken as from.y - to.y = 1, so a target with a smaller y gives +90.
  expect(nodes.getAngle({ x: 0, y: 0 }, { x: 0, y: -1 })).toBe(90);
});
