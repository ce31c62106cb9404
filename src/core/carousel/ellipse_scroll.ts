import { engine, input, type Node, register, type TouchEvent } from '../../engine';
import { EllipseRing, FULL_TURN, share } from './ellipse_ring';

export interface Selection {
  node: Node | undefined;
  index: number | undefined;
}
type Told = (selection: Selection) => void;

interface Drag {
  readonly finger: number;
  readonly startX: number;
  x: number;
  /** Engine time of the last move, and seconds between the last two. */
  time: number;
  interval: number;
  isCancelled: boolean;
}

/** Seconds from a layout until its listener is called. */
const SETTLE_DELAY = 0.3;
/** A finger that has moved this far wants to turn the ring, not to press what it started on. */
const DRAG_DISTANCE = 7;
/** A finger that rests this long before it lets go does not fling. */
const REST_SECONDS = 0.1;
/** Radians a second below which a spin is over. */
const SLOWEST_SPIN = 1;
/** Towards the front the ring slows down to this part of its speed. */
const SLOWEST_SNAP = 10;

/** A ring that turns with the finger, and comes to rest with one item in front: the selected one. */
export class EllipseScroll extends EllipseRing {
  /** How far the ring follows the finger, 0 to 1. */
  sensitivity = 0.5;
  /** Part of a spin's speed that each frame takes. */
  brake = 0.5;
  /** The ring spins on when it is let go. */
  inertia = true;
  /** Turning takes the touch away from the item it started on. */
  cancelInnerEvents = true;

  private drag: Drag | undefined;
  /** Radians a second. */
  private spin = 0;
  /** How near the selected item has come on its way to the front, while it goes there. */
  private nearest: number | undefined;
  private onAdded: Told | undefined;
  private onEnded: Told | undefined;
  private onMoved: Told | undefined;

  override onLoad(): void {
    this._setCentent();
  }

  override onEnable(): void {
    this.node.on('touch-start', this.onTouchStart, this, true);
    this.node.on('touch-move', this.onTouchMove, this, true);
    this.node.on('touch-end', this.onTouchEnd, this, true);
    this.node.on('touch-cancel', this.onTouchCancel, this, true);
  }

  override onDisable(): void {
    this.node.targetOff(this);
    this.drag = undefined;
  }

  setSensitivity(part: number): void {
    this.sensitivity = share(part);
  }

  setBrake(part: number): void {
    this.brake = share(part);
  }

  // ---- selection

  getSelectData(): Selection {
    return { node: this.selected?.node, index: this.selected?.node._idx };
  }

  getSelectNode(): Node | undefined {
    return this.selected?.node;
  }

  getSelectIndex(): number | undefined {
    return this.selected?.node._idx;
  }

  /** Sets who is called after a layout. */
  setAddContentCall(call: Told): void {
    this.onAdded = call;
  }

  /** Sets who is called whenever an item has arrived in front. */
  setScrollEndedCall(call: Told): void {
    this.onEnded = call;
  }

  /** Sets who is called in each frame that turns the ring. */
  setScrollMovedCall(call: Told): void {
    this.onMoved = call;
  }

  /** Selects an item, counted on from the start beyond the last, and brings it to the front. */
  scrollToIndex(index: number): void {
    const item = this.items[index % this.items.length];
    if (!item) return;
    this.spin = 0;
    this.select(item);
    this.startSnap();
  }

  protected laidOut(): void {
    this.scheduleOnce(this.settleLayout, SETTLE_DELAY);
  }

  private settleLayout(): void {
    this.settle();
    this.onAdded?.(this.getSelectData());
  }

  // ---- fingers

  private localX({ touch }: TouchEvent): number {
    return this.node.toLocal(touch.location).x;
  }

  private onTouchStart(event: TouchEvent): void {
    if (this.drag) return;
    const x = this.localX(event);
    this.spin = 0;
    this.drag = { finger: event.touch.id, startX: x, x, time: engine.time, interval: 0, isCancelled: false };
  }

  private onTouchMove(event: TouchEvent): void {
    const { drag } = this;
    const { id, location, start } = event.touch;
    if (drag?.finger !== id) return;
    const x = this.localX(event);
    this.turn(((x - drag.x) / (this.width / 2)) * this.sensitivity);
    this.selectFront();
    this.onMoved?.(this.getSelectData());
    drag.x = x;
    if (engine.time !== drag.time) drag.interval = engine.time - drag.time;
    drag.time = engine.time;
    if (!this.cancelInnerEvents || drag.isCancelled || event.target === this.node) return;
    if (Math.hypot(location.x - start.x, location.y - start.y) <= DRAG_DISTANCE) return;
    drag.isCancelled = true;
    input.cancel(event);
  }

  private onTouchEnd(event: TouchEvent): void {
    const { drag } = this;
    if (drag?.finger !== event.touch.id) return;
    this.drag = undefined;
    const rested = Math.max(drag.interval, engine.time - drag.time) >= REST_SECONDS;
    const angle = ((this.localX(event) - drag.startX) / (this.width / 2)) * this.sensitivity;
    if (this.inertia && drag.interval && !rested) this.spin = angle / drag.interval;
    if (!this.spin) this.settle();
  }

  private onTouchCancel(event: TouchEvent): void {
    // a simulated one only tells the item below that finger
    if (this.drag?.finger === event.touch.id && !event.simulated) this.drag = undefined;
    this.settle();
  }

  // ---- turning by itself

  override update(dt: number): void {
    if (this.spin) this.spinOn(dt);
    if (this.nearest !== undefined) this.snapOn(this.nearest, dt);
  }

  private spinOn(dt: number): void {
    this.spin *= 1 - this.brake;
    if (Math.abs(this.spin) < SLOWEST_SPIN) this.spin = 0;
    this.turn(dt * this.spin);
    if (this.spin) this.selectFront();
    else this.settle();
    this.onMoved?.(this.getSelectData());
  }

  private settle(): void {
    this.selectFront();
    this.startSnap();
  }

  private startSnap(): void {
    this.nearest = this.selected && Math.PI;
  }

  private snapOn(nearest: number, dt: number): void {
    const way = this.wayToFront;
    const distance = Math.abs(way);
    const arc = this.step * (this.width / 2);
    const slower = Math.floor(arc / Math.abs(this.getSelectNode()?.x ?? 0));
    const turn = Math.min(distance, (dt * FULL_TURN) / Math.max(1, Math.min(SLOWEST_SNAP, slower)));
    this.turn(Math.sign(way) * turn);
    // a finger may pull it away again
    if (turn < distance && distance <= nearest) {
      this.nearest = distance;
      this.onMoved?.(this.getSelectData());
      return;
    }
    this.nearest = undefined;
    this.onEnded?.(this.getSelectData());
  }

  /** The angle from the selected item to the front. */
  private get wayToFront(): number {
    const { x, y } = this.selected?.node ?? { x: 0, y: 0 };
    return -Math.atan2(x / this.width, -y / this.height);
  }
}

register(EllipseScroll);
