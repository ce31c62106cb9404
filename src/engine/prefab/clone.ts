import { Component } from '../component';
import { Node } from '../node';
import { deed, isDeed } from './deed';

type Fields = Record<string, unknown>;

const NODE_FIELDS = [
  '_nickName',
  '_tag',
  '_idx',
  'swallowsTouches',
  'clips',
  'rotation',
  'skew',
  'opacity',
  'color',
] as const;

/**
 * Copies a node with all below it, live or not. Of components it takes what data or a prefab had set; references
 * among the copied parts lead to the copies, others stay. The copy is detached and has not loaded yet.
 */
export function cloneNode(original: Node): Node {
  const copies = new Map<unknown, unknown>();
  const copy = copyNode(original, copies);
  for (const [from, to] of copies) if (from instanceof Component) copyFields(from, to as Component, copies);
  return copy;
}

function copyNode(from: Node, copies: Map<unknown, unknown>): Node {
  const to = new Node(from.name);
  copies.set(from, to);
  for (const component of from.components) {
    copies.set(component, to.addComponent(component.constructor as new () => Component));
  }
  to.setAnchor(from.anchorX, from.anchorY);
  to.setSize(from.width, from.height);
  to.setPosition(from.x, from.y);
  to.setScale(from.scaleX, from.scaleY);
  to.zIndex = from.zIndex;
  to.active = from.active;
  for (const field of NODE_FIELDS) (to as unknown as Fields)[field] = from[field];
  for (const child of from.children) to.addChild(copyNode(child, copies));
  return to;
}

function copyFields(from: Component, to: Component, copies: Map<unknown, unknown>): void {
  const names = new Set([...(from.constructor as typeof Component).copied, ...(from.bound ?? [])]);
  for (const name of names) (to as unknown as Fields)[name] = copyValue((from as unknown as Fields)[name], copies);
  to.bound = from.bound;
}

function copyValue(value: unknown, copies: Map<unknown, unknown>): unknown {
  const copy = copies.get(value);
  if (copy) return copy;
  if (Array.isArray(value)) return value.map(each => copyValue(each, copies));
  if (isDeed(value) && copies.has(value.target)) return deed(copies.get(value.target) as Component, value.method);
  return value;
}
