import type { Stage } from './engine';
import { contains, type Point } from './geometry';
import type { Node } from './node';

export type TouchType = 'touch-start' | 'touch-move' | 'touch-end' | 'touch-cancel' | 'mouse-wheel' | 'mouse-up';

/** All that a finger does. */
export const TOUCHES: readonly TouchType[] = ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'];
/** All that a node can be told of a finger or the mouse. */
export const TOUCH_TYPES: readonly TouchType[] = [...TOUCHES, 'mouse-wheel', 'mouse-up'];

/** A finger trembles, and rolls when it lifts: what has moved less has not dragged. */
const DRAG_DISTANCE = 40;

/** One finger, from press to release. Places are in world units. */
export class Touch {
  previous: Point;
  /** It wants to drag, not to press what it started on: so it stays, wherever the finger goes. */
  isDrag = false;
  /** Who took the press, topmost first, each with the nodes above it as they were then. */
  readonly takers: Node[][] = [];

  constructor(
    readonly id: number,
    readonly start: Point,
    public location = start,
  ) {
    this.previous = start;
  }

  moveTo(point: Point): void {
    this.previous = this.location;
    this.location = point;
    this.isDrag ||= Math.hypot(point.x - this.start.x, point.y - this.start.y) >= DRAG_DISTANCE;
  }
}

/**
 * A touch on its way through the tree: down to the target past listeners that capture, then up again.
 * `swallow` decides whether nodes beneath the target get this event too.
 */
export class TouchEvent {
  currentTarget: Node;
  stopped = false;
  /** A button has taken the press: those around it leave it alone. */
  taken = false;

  constructor(
    readonly type: TouchType,
    readonly touch: Touch,
    readonly target: Node,
    public swallow: boolean,
    /** Sent by another listener, not by the finger. */
    readonly simulated = false,
    /** Turn of the wheel in pixels, away from the player positive. */
    readonly scrollY = 0,
  ) {
    this.currentTarget = target;
  }

  stopPropagation(): void {
    this.stopped = true;
  }
}

type Signal = { type: TouchType; id: number; point: Point; scrollY?: number };

/** Brings touches to the nodes that listen for them, at the start of each frame. */
export class Input implements Stage {
  private signals: Signal[] = [];
  private readonly touches = new Map<number, Touch>();

  constructor(private readonly scene: Node) {}

  /** Notes what a finger or the mouse did; `point` in world units. */
  post(type: TouchType, id: number, point: Point, scrollY?: number): void {
    this.signals.push({ type, id, point, scrollY });
  }

  isDown(id: number): boolean {
    return this.touches.has(id);
  }

  step(): void {
    const { signals } = this;
    if (!signals.length) return;
    this.signals = [];
    for (const signal of signals) this.handle(signal);
  }

  /** Takes the touch away from its target: the target and all above it hear a cancel, marked as simulated. */
  cancel(event: TouchEvent): void {
    this.deliver(new TouchEvent('touch-cancel', event.touch, event.target, true, true));
  }

  private handle({ type, id, point, scrollY }: Signal): void {
    if (type === 'touch-start') this.press(id, point);
    else if (type === 'mouse-wheel' || type === 'mouse-up') this.offer(type, new Touch(id, point), scrollY);
    else this.follow(type, id, point);
  }

  private press(id: number, point: Point): void {
    const touch = new Touch(id, point);
    this.touches.set(id, touch);
    touch.takers.push(...this.offer('touch-start', touch));
  }

  /** Offers an event to what lies under the point, topmost first, until somebody keeps it. */
  private offer(type: TouchType, touch: Touch, scrollY?: number): Node[][] {
    const takers: Node[][] = [];
    const told = new Set<Node>();
    for (const node of hits(this.scene, touch.location)) {
      if (told.has(node) || !node.activeInHierarchy) continue;
      const event = new TouchEvent(type, touch, node, node.swallowsTouches, false, scrollY);
      const arrived = this.deliver(event, told);
      if (!arrived) break;
      takers.push(pathOf(node));
      if (event.swallow) break;
    }
    return takers;
  }

  private follow(type: TouchType, id: number, point: Point): void {
    const touch = this.touches.get(id);
    if (!touch) return;
    touch.moveTo(point);
    if (type !== 'touch-move') this.touches.delete(id);
    let kept = false;
    for (const path of touch.takers) {
      // a list may put away the row that a finger drags it by: the list still hears of the finger
      const node = path.find(each => each.isValid && each.activeInHierarchy);
      if (!node) continue;
      if (kept && type === 'touch-move') break;
      const released = type === 'touch-end' && !kept && contains(node.rect, node.toLocal(point));
      const own = type === 'touch-move' || released ? type : 'touch-cancel';
      // what let the press pass keeps nothing from others, wherever it has gone
      const event = new TouchEvent(own, touch, node, path[0].swallowsTouches);
      this.deliver(event);
      kept ||= event.swallow;
    }
  }

  /** False when a listener above the target kept the event from it. */
  private deliver(event: TouchEvent, told?: Set<Node>): boolean {
    const path = pathOf(event.target);
    const stopped = () => event.stopped;
    for (let i = path.length - 1; i >= 0 && !event.stopped; i--) {
      event.currentTarget = path[i];
      path[i].listeners?.call(event.type, [event], true, stopped);
    }
    if (event.stopped) return false;
    for (const node of path) {
      event.currentTarget = node;
      node.listeners?.call(event.type, [event], false, stopped);
      told?.add(node);
      if (event.stopped) break;
    }
    return true;
  }
}

/** The node and all above it. */
function pathOf(node: Node): Node[] {
  return node.parent ? [node, ...pathOf(node.parent)] : [node];
}

/** Nodes with touch listeners under a point, topmost first; the point counts from the parent's anchor. */
function hits(node: Node, point: Point, found: Node[] = []): Node[] {
  const local = node.activeInHierarchy && node.matrix.inverse()?.apply(point);
  if (!local || (node.clips && contains(node.rect, local) === (node.clips === 'hole'))) return found;
  for (const child of node.children.toReversed()) hits(child, local, found);
  if (TOUCH_TYPES.some(type => node.listeners?.has(type)) && contains(node.rect, local)) found.push(node);
  return found;
}
