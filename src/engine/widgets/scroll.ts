import { Component } from '../component';
import { type Arranger, engine } from '../engine';
import { contains, middleOf, type Point } from '../geometry';
import type { Touch, TouchEvent } from '../input';
import type { Node } from '../node';
import { input } from '../scene';
import { ScrollAxis } from './scroll_axis';

/** How far from an edge things begin to fade. */
const FADE = 28;

/** The innermost scroll under each finger: that one moves, and the one coupled to it. */
const leaders = new WeakMap<Touch, Scroll>();

/**
 * Shows a part of a larger content, which follows the finger and the wheel. Its node is the visible part; raises
 * "scrolling" there whenever the content moves, and "scroll-ended" once it rests again. Offsets count from the start, to
 * the right and down.
 */
export class Scroll extends Component implements Arranger {
  static override readonly copied: readonly string[] = [
    'content',
    'vertical',
    'horizontal',
    'inertia',
    'elastic',
    'cancelInnerEvents',
    'softEdges',
  ];

  /** What moves; by default the first child. */
  content!: Node;
  vertical = true;
  horizontal = false;
  inertia = true;
  elastic = true;
  /** Whether scrolling takes the touch away from what it started on. */
  cancelInnerEvents = true;
  /** What goes on beyond an edge fades out on the way there. */
  softEdges = true;
  /** A scroll around this one that the same finger moves too. */
  outer: Scroll | undefined;
  /** Scrolled by the player, at least once. */
  wasDragged = false;

  /** When set, only a finger on the view moves the content, or one so far beyond its ends. */
  protected reach: number | undefined;
  protected readonly axisX = new ScrollAxis();
  protected readonly axisY = new ScrollAxis();
  protected finger: number | undefined;
  private cancelled = false;
  private isGliding = false;

  private readonly request = () => engine.needsArranging(this);

  override onLoad(): void {
    this.content ??= this.node.children[0];
    this.node.clips = true;
    this.node.on('size-changed', this.request);
    this.content.on('size-changed', this.request);
    this.arrange();
  }

  override onEnable(): void {
    this.node.on('touch-start', this.onTouchStart, this);
    this.node.on('touch-move', this.onTouchMove, this);
    this.node.on('touch-end', this.onTouchEnd, this);
    this.node.on('touch-cancel', this.onTouchEnd, this);
    this.node.on('mouse-wheel', this.onWheel, this);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    this.finger = undefined;
  }

  override onDestroy(): void {
    this.content?.off('size-changed', this.request);
  }

  // ---- places

  get offset(): { x: number; y: number } {
    return { x: this.axisX.offset, y: this.axisY.offset };
  }

  get maxOffset(): { x: number; y: number } {
    return { x: this.axisX.max, y: this.axisY.max };
  }

  scrollToOffset(x: number, y: number, seconds = 0): void {
    this.arrange();
    this.axisX.go(x, seconds);
    this.axisY.go(y, seconds);
    this.place();
  }

  /** Brings a part of the content into the middle, as far as it goes. */
  centre(part: Node, seconds = 0): void {
    const { rect } = this.node;
    const there = this.node.toLocal(middleOf(part.worldRect));
    const here = middleOf(rect);
    this.scrollToOffset(this.axisX.offset + there.x - here.x, this.axisY.offset - there.y + here.y, seconds);
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset(this.axisX.offset, 0, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset(this.axisX.offset, Number.POSITIVE_INFINITY, seconds);
  }

  stopAutoScroll(): void {
    this.axisX.stop();
    this.axisY.stop();
  }

  /** The content has another size, or the view has: how far it goes follows, and it keeps its place. */
  arrange(): void {
    this.measure();
    this.place();
  }

  protected measure(): void {
    const { content, node, axisX, axisY } = this;
    axisX.max = Math.max(0, content.width * content.scaleX - node.width);
    axisY.max = Math.max(0, content.height * content.scaleY - node.height);
  }

  protected place(): void {
    const { content, node } = this;
    this.fade();
    const left = -node.anchorX * node.width - this.axisX.offset;
    const top = (1 - node.anchorY) * node.height + this.axisY.offset;
    const x = left + content.anchorX * content.width * content.scaleX;
    const y = top - (1 - content.anchorY) * content.height * content.scaleY;
    if (Math.abs(x - content.x) < 0.01 && Math.abs(y - content.y) < 0.01) return;
    content.setPosition(this.horizontal ? x : content.x, this.vertical ? y : content.y);
    this.node.emit('scrolling');
  }

  private fade(): void {
    if (!this.softEdges) return;
    const [left, right] = this.horizontal ? this.axisX.beyond(FADE) : [0, 0];
    const [top, bottom] = this.vertical ? this.axisY.beyond(FADE) : [0, 0];
    this.node.fades = [left, top, right, bottom];
  }

  // ---- moving

  override update(dt: number): void {
    const axes = [this.axisX, this.axisY];
    if (this.finger !== undefined) {
      for (const axis of axes) axis.measure(dt);
      return;
    }
    let moved = false;
    for (const axis of axes) {
      axis.inertia = this.inertia;
      axis.elastic = this.elastic;
      moved = axis.step(dt) || moved;
    }
    if (moved) this.place();
    else if (this.isGliding) this.node.emit('scroll-ended');
    this.isGliding = moved;
  }

  /** Moves the content with a finger. */
  drag(dx: number, dy: number): void {
    if (this.horizontal) this.axisX.drag(-dx);
    if (this.vertical) this.axisY.drag(dy);
    this.place();
  }

  protected onTouchStart(event: TouchEvent): void {
    if (this.finger !== undefined || !this.joins(event.touch)) return;
    this.finger = event.touch.id;
    this.cancelled = false;
    this.stopAutoScroll();
  }

  protected onTouchMove(event: TouchEvent): void {
    const { touch, target } = event;
    if (touch.id !== this.finger) return;
    const { location, previous } = touch;
    const scale = this.node.worldMatrix.a || 1;
    if (this.reaches(location)) this.drag((location.x - previous.x) / scale, (location.y - previous.y) / scale);
    this.wasDragged = true;
    if (!touch.isDrag || !this.cancelInnerEvents || this.cancelled || leaders.get(touch) !== this) return;
    this.cancelled = true;
    if (target !== this.node) input.cancel(event);
  }

  private joins(touch: Touch): boolean {
    const leader = leaders.get(touch);
    if (!leader) leaders.set(touch, this);
    return !leader || leader.outer === this;
  }

  private reaches(point: Point): boolean {
    if (this.reach === undefined) return true;
    const { x, y, width, height } = this.node.rect;
    const [aside, beyond] = this.vertical ? [0, this.reach] : [this.reach, 0];
    const area = { x: x - aside, y: y - beyond, width: width + 2 * aside, height: height + 2 * beyond };
    return contains(area, this.node.toLocal(point));
  }

  protected onTouchEnd(event: TouchEvent): void {
    if (event.touch.id === this.finger && !event.simulated) this.finger = undefined;
  }

  private onWheel({ scrollY, touch }: TouchEvent): void {
    if (!this.joins(touch) || this.outer) return;
    this.stopAutoScroll();
    if (this.vertical) this.axisY.go(this.axisY.offset - scrollY);
    else this.axisX.go(this.axisX.offset - scrollY);
    this.place();
  }
}
