/*
 * Lays a picture between two ends, given as nodes or as points. A joint and its ends know each
 * other: take links them both ways, so that replacing an end through its setter comes back as a
 * call of stretch. An end that merely moves is not noticed; stretch has to be called again then.
 */
import { Component, type Node, type Point, register, Sprite } from '../../engine';

export const ScaleMode = { VERTICAL: 0, HORIZONTAL: 1 } as const;

/** Both ends of a joint, which follows when one of them is replaced. */
abstract class Ends<End> {
  joint: Joint | undefined;

  constructor(
    protected first?: End,
    protected second?: End,
  ) {}

  /**
   * The argument holds just the key that is replaced, so the other end stays, while an undefined
   * value still clears its own.
   */
  protected put(ends: { first?: End; second?: End }): void {
    Object.assign(this, ends);
    this.joint?.stretch();
  }

  /** In the space in which the joint stands. */
  abstract pointsIn(space: Node | null): (Point | undefined)[];
}

export class Nodes extends Ends<Node> {
  get node1(): Node | undefined {
    return this.first;
  }
  set node1(first: Node | undefined) {
    this.put({ first });
  }
  get node2(): Node | undefined {
    return this.second;
  }
  set node2(second: Node | undefined) {
    this.put({ second });
  }

  override pointsIn(space: Node | null): Point[] {
    // An absent node counts as the origin of the space, so the joint is still laid; with Points an
    // absent end stops stretch instead.
    return [this.first, this.second].map(node => (node && space?.toLocal(node.toWorld(ORIGIN))) ?? ORIGIN);
  }
}

export class Points extends Ends<Point> {
  get point1(): Point | undefined {
    return this.first;
  }
  set point1(first: Point | undefined) {
    this.put({ first });
  }
  get point2(): Point | undefined {
    return this.second;
  }
  set point2(second: Point | undefined) {
    this.put({ second });
  }

  override pointsIn(): (Point | undefined)[] {
    return [this.first, this.second];
  }
}

const ORIGIN: Point = { x: 0, y: 0 };

/** Stretches the picture on its node from one point to another. */
export class Joint extends Component {
  private mode: number = ScaleMode.VERTICAL;
  private ends: Nodes | Points | undefined;

  get scaleMode(): number {
    return this.mode;
  }
  set scaleMode(mode: number) {
    this.mode = mode;
    this.stretch();
  }

  setScaleMode(mode: number): void {
    this.scaleMode = mode;
  }

  get nodes(): Nodes | undefined {
    return this.ends instanceof Nodes ? this.ends : undefined;
  }
  set nodes(nodes: Nodes | undefined) {
    this.take(nodes);
  }

  get points(): Points | undefined {
    return this.ends instanceof Points ? this.ends : undefined;
  }
  set points(points: Points | undefined) {
    this.take(points);
  }

  private take(ends: Nodes | Points | undefined): void {
    // The old ends are let go first, or a later change to them would still call stretch here.
    if (this.ends) this.ends.joint = undefined;
    this.ends = ends;
    if (ends) ends.joint = this;
    this.stretch();
  }

  override onLoad(): void {
    this.stretch();
  }

  /** Lies from one end to the other, wherever they stand now. */
  stretch(): void {
    const { node } = this;
    // A setter may run before there is a node; onLoad then stretches for the first time.
    const [from, to] = (node && this.ends?.pointsIn(node.parent)) ?? [];
    if (!from || !to) return;
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const length = Math.hypot(dx, dy);
    const frame = node.getComponent(Sprite)?.spriteFrame;
    // From (0, 0) to (30, 40) the length is 50; upright it turns by about 37 degrees, otherwise by
    // about -53.
    const isUpright = this.mode === ScaleMode.VERTICAL;
    node.setPosition(from.x, from.y);
    // The anchor sits in the middle of the edge at the first end, so the turn leaves that end in
    // its place.
    node.setAnchor(isUpright ? 0.5 : 0, isUpright ? 0 : 0.5);
    node.setSize(
      isUpright ? (frame?.width ?? node.width) : length,
      isUpright ? length : (frame?.height ?? node.height),
    );
    // clockwise, from above or from the right
    node.rotation = ((isUpright ? Math.atan2(dx, dy) : -Math.atan2(dy, dx)) * 180) / Math.PI;
  }
}

register(Joint);
