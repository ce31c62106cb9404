import { BaseComponent } from '../../../core/component/base_component';
import { cloneNode, type Node, type Rect, register } from '../../../engine';
import { coverAround } from './holes';

/** So much of the frame lies around the hole. */
const RIM = 6;

/** Darkens the window, all but for its holes, each of which has a frame. */
export class guide_cover extends BaseComponent {
  ndBlackBg!: Node;
  ndBlack!: Node;
  ndFrames!: Node;
  ndRect!: Node;

  cut(holes: readonly Rect[]): void {
    lay(this.ndBlackBg, this.ndBlack, coverAround(holes, WinSize));
    lay(this.ndFrames, this.ndRect, holes.map(widened));
  }

  /** Frames without a dark ground would point at nothing. */
  setDark(on: boolean): void {
    this.ndBlackBg.active = on;
    this.ndFrames.active = on;
  }
}

const widened = ({ x, y, width, height }: Rect) => ({
  x: x - RIM,
  y: y - RIM,
  width: width + 2 * RIM,
  height: height + 2 * RIM,
});

/** Has as many copies of a node as there are rectangles, each in one of them. */
function lay(parent: Node, sample: Node, rects: readonly Rect[]): void {
  while (parent.children.length < rects.length) parent.addChild(cloneNode(sample));
  parent.children.forEach((node, at) => {
    const rect = rects[at];
    node.active = !!rect;
    if (!rect) return;
    node.setSize(rect.width, rect.height);
    node.setPosition(rect.x, rect.y);
  });
}

register(guide_cover);
