import type { Node, Point } from '../engine';

type Maybe<T> = T | null | undefined;
type Tag = string | number;

/** Tags in tables are texts. */
const hasTag = (node: Node, tag: Tag) => !!node._tag && String(node._tag) === String(tag);

/** By name or nickname, down to `depth` levels below the root. */
export function seekNodeByName(root: Maybe<Node>, name: Tag, depth?: number): Node | null {
  return root?.find(name, depth) ?? null;
}

export function seekNodeByTag(root: Maybe<Node>, tag: Tag): Node | null {
  return root?.seek(node => hasTag(node, tag)) ?? null;
}

/** Destroys all below the root that carry the tag. */
export function removeNodeByTag(root: Node, tag: Tag): void {
  for (const child of root.children) {
    if (hasTag(child, tag)) child.destroy();
    else removeNodeByTag(child, tag);
  }
}

/** Hides all below the node, the last first. */
export function hideAllChild(node: Node): void {
  for (const child of node.children.toReversed()) {
    child.active = false;
    hideAllChild(child);
  }
}

export function setAllChildShow(node: Maybe<Node>, active: boolean): void {
  if (!node?.isValid) return;
  node.active = active;
  for (const child of [...node.children]) setAllChildShow(child, active);
}

/** Where the node stands, seen from the target. */
export function convertToCurSpaceAR(target: Maybe<Node>, node: Maybe<Node>): Point {
  const origin = { x: 0, y: 0 };
  return target?.isValid && node?.isValid ? target.toLocal(node.toWorld(origin)) : origin;
}

export function calculateDistanece(from: Point, to: Point): number {
  return Math.hypot(to.x - from.x, to.y - from.y);
}

/** The rotation with which a picture that looks right looks from one point to the other. */
export function getAngle(from: Point, to: Point): number {
  return (Math.atan2(from.y - to.y, to.x - from.x) * 180) / Math.PI;
}
