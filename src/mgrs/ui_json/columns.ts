/*
 * Stacks active children downwards and moves right to a new column when the next child would cross
 * the bottom padding. Places are first measured from the top left corner, then turned into
 * coordinates around the anchors.
 */
import { Layout, type Node } from '../../engine';

/** A grid that fills one column after the other. Only descriptions of host pages have any. */
export class Columns extends Layout {
  override arrange(): void {
    const { node, padLeft, padRight, padTop, padBottom, spacingX, spacingY } = this;
    const places: [child: Node, left: number, top: number][] = [];
    let [left, top, width] = [padLeft, padTop, 0];
    for (const child of node.children) {
      if (!child.active) continue;
      // The first child of a column stays even when it is too tall, otherwise an empty column
      // would be left before it.
      if (top > padTop && top + child.height > node.height - padBottom) {
        left += width + spacingX;
        [top, width] = [padTop, 0];
      }
      places.push([child, left, top]);
      top += child.height + spacingY;
      width = Math.max(width, child.width);
    }
    // Must come before the loop below, which reads the node's width to place the children.
    if (this.fit) node.width = left + width + padRight;
    for (const [child, x, y] of places) {
      child.x = x + child.anchorX * child.width - node.anchorX * node.width;
      child.y = (1 - node.anchorY) * node.height - y - (1 - child.anchorY) * child.height;
    }
  }
}
