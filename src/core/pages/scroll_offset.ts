import { Component, type Node, register, type Scroll } from '../../engine';
import { onTap } from './arrow';
import { PageView } from './page_view';

type Side = 'left' | 'right' | 'top' | 'bottom';
/** Where an item begins and ends along the list, with its share of the gaps. */
type Line = readonly [start: number, end: number];

/** So little beyond an edge is nothing. */
const BEYOND = 5;
const NEAR = 1;

/** Arrows that move a list on by one item, or a page view by one page. Each shows only while more lies in its way. */
export class ScrollOffset extends Component {
  scrollView!: Scroll;
  left: Node | undefined;
  right: Node | undefined;
  top: Node | undefined;
  bottom: Node | undefined;
  /** Seconds of each step. */
  interva = 0.5;
  /** Room that is left above an item which goes to the upper edge. */
  topPadding = 0;

  override onLoad(): void {
    onTap(this.left, () => this.scrollLeft());
    onTap(this.right, () => this.scrollRight());
    onTap(this.top, () => this.scrollTop());
    onTap(this.bottom, () => this.scrollBottom());
    const { node, content } = this.scrollView;
    for (const [changing, event] of [[node, 'scrolling'] as const, [content, 'size-changed'] as const]) {
      changing?.on(event, this.showArrows, this);
    }
    this.showArrows();
  }

  override onDestroy(): void {
    this.scrollView.node.targetOff(this);
    this.scrollView.content?.targetOff(this);
  }

  private showArrows(): void {
    const { offset, maxOffset } = this.scrollView;
    const isMore: Record<Side, boolean> = {
      left: offset.x > BEYOND,
      right: maxOffset.x - offset.x > BEYOND,
      top: offset.y > BEYOND,
      bottom: maxOffset.y - offset.y > BEYOND,
    };
    for (const side of Object.keys(isMore) as Side[]) {
      const arrow = this[side];
      if (arrow) arrow.active = isMore[side];
    }
  }

  // ---- by one

  scrollLeft(): void {
    this.goBack();
  }

  scrollTop(): void {
    this.goBack();
  }

  scrollRight(): void {
    this.goOn();
  }

  scrollBottom(): void {
    this.goOn();
  }

  /** Brings in the item that the first edge cuts, or else the one before it. */
  private goBack(): void {
    const { scrollView } = this;
    if (scrollView instanceof PageView) scrollView.scrollToPage(scrollView.getCurrentPageIndex() - 1, this.interva);
    else {
      const cut = this.lines().findLast(([start]) => start < this.place - NEAR);
      if (cut) this.go(cut[0]);
    }
  }

  private goOn(): void {
    const { scrollView } = this;
    if (scrollView instanceof PageView) scrollView.scrollToPage(scrollView.getCurrentPageIndex() + 1, this.interva);
    else {
      const cut = this.lines().find(([, end]) => end > this.place + this.length + NEAR);
      if (cut) this.go(cut[1] - this.length);
    }
  }

  // ---- to one

  /** Moves only as far as it takes to see the whole of an item. */
  scrollToIndex(index: number): void {
    if (this.turn(index)) return;
    const [start, end] = this.lines()[index] ?? [this.place, this.place];
    if (start < this.place) this.go(start);
    else if (end > this.place + this.length) this.go(end - this.length);
  }

  scrollIndexToLeft(index: number): void {
    if (!this.turn(index)) this.goToStart(index);
  }

  scrollIndexToTop(index: number): void {
    if (!this.turn(index)) this.goToStart(index, this.topPadding);
  }

  scrollIndexToRight(index: number): void {
    this.goToEnd(index);
  }

  scrollIndexToBottom(index: number): void {
    this.goToEnd(index);
  }

  private goToStart(index: number, padding = 0): void {
    const line = this.lines()[index];
    if (line) this.go(line[0] - padding);
  }

  private goToEnd(index: number): void {
    if (this.turn(index)) return;
    const line = this.lines()[index];
    if (line) this.go(line[1] - this.length);
  }

  private turn(index: number): boolean {
    const { scrollView } = this;
    if (!(scrollView instanceof PageView)) return false;
    scrollView.scrollToPage(index, this.interva);
    return true;
  }

  // ---- along the list

  private get isLying(): boolean {
    return this.scrollView.horizontal;
  }

  private get place(): number {
    return this.isLying ? this.scrollView.offset.x : this.scrollView.offset.y;
  }

  private get length(): number {
    return this.isLying ? this.scrollView.node.width : this.scrollView.node.height;
  }

  private go(place: number): void {
    const { x, y } = this.scrollView.offset;
    this.scrollView.scrollToOffset(this.isLying ? place : x, this.isLying ? y : place, this.interva);
  }

  private lines(): Line[] {
    const { content } = this.scrollView;
    const items = content.children.filter(({ active }) => active).map(item => this.extentOf(item, content));
    const whole = this.isLying ? content.width : content.height;
    return items.map(([start, end], index) => [
      index ? (items[index - 1][1] + start) / 2 : 0,
      index < items.length - 1 ? (end + items[index + 1][0]) / 2 : whole,
    ]);
  }

  private extentOf({ x, y, width, height, anchorX, anchorY }: Node, content: Node): Line {
    const start = this.isLying
      ? x - width * anchorX + content.width * content.anchorX
      : (1 - content.anchorY) * content.height - y - (1 - anchorY) * height;
    return [start, start + (this.isLying ? width : height)];
  }
}

register(ScrollOffset);
