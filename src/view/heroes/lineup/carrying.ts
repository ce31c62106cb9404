import { type Node, type Point, TOUCHES, type Touch, type TouchEvent } from '../../../engine';

/** A picture that stands on a place. */
interface Load {
  node: Node;
}

interface Ends<L> {
  /** Over which point of the field it is. */
  moved?(point: Point): void;
  /** Where the finger has let go of it. */
  dropped(load: L, point: Point, event: TouchEvent): void;
  /** The touch was taken away. */
  cancelled(load: L): void;
}

const ABOVE = 10;

/** A finger carries pictures over a field, one at a time. */
export class Carrying<L extends Load> {
  private held: { load: L; touch: Touch } | undefined;

  constructor(
    private readonly field: Node,
    private readonly ends: Ends<L>,
  ) {}

  holds(load: L): boolean {
    return this.held?.load === load;
  }

  /** Told of all that a finger does on a picture. */
  hear(event: TouchEvent, load: L): void {
    const { type, touch } = event;
    if (type === 'touch-start') this.lift(load, touch);
    else if (touch !== this.held?.touch) return;
    else if (type === 'touch-move') this.follow(load, touch);
    else this.release(load, event);
  }

  private lift(load: L, touch: Touch): void {
    if (this.held) return;
    this.held = { load, touch };
    load.node.stopAllActions();
    load.node.zIndex = ABOVE;
  }

  private follow({ node }: L, { location, previous }: Touch): void {
    const [to, from] = [this.field.toLocal(location), this.field.toLocal(previous)];
    node.setPosition(node.x + to.x - from.x, node.y + to.y - from.y);
    this.ends.moved?.(to);
  }

  private release(load: L, event: TouchEvent): void {
    this.held = undefined;
    load.node.zIndex = 0;
    if (event.type === 'touch-end') this.ends.dropped(load, this.field.toLocal(event.touch.location), event);
    else this.ends.cancelled(load);
  }
}

/** Hands on all that a finger does on a node. */
export function watchTouches(node: Node, touched: (event: TouchEvent) => void): void {
  for (const type of TOUCHES) node.on(type, touched);
}
