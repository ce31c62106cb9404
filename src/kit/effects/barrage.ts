import { Component, type Node, type Prefab, register } from '../../engine';

/** Comments in lanes that are no closer than this. */
const APART = 50;

/** A comment is a component named like its prefab. */
type Comment<Data> = Component & { setBarrageInfo(data: Data): void };

/** Runs comments across an area, from right to left. */
export class Barrage<Data = unknown> extends Component {
  /** The area; its anchor is its upper left corner. */
  content!: Node;
  /** One comment, with its anchor on the left. */
  pfbBarrage!: Pick<Prefab, 'instantiate'>;
  /** Seconds between two that enter. */
  barrgeCD = 0.5;
  /** Units a second. */
  moveSpeed = 200;
  leftToRight = false;
  private waiting: Data[] = [];
  private moving: Node[] = [];
  /** Those that have left: they are used again. */
  private free: Node[] = [];
  private rest = 0;
  private lane = 0;

  showBarrageList(list: readonly Data[]): void {
    this.waiting.push(...list);
  }

  /** What has not entered yet does not come any more. */
  clear(): void {
    this.waiting = [];
    for (const node of this.moving.splice(0)) this.release(node);
  }

  override update(dt: number): void {
    if (this.rest > 0) this.rest -= dt;
    else if (this.waiting.length) {
      this.rest = this.barrgeCD;
      this.enter(this.waiting.shift() as Data);
    }
    this.moving = this.moving.filter(node => !this.hasLeft(node, dt));
  }

  private enter(data: Data): void {
    const node = this.free.shift() ?? this.make();
    this.moving.push(node);
    node.active = true;
    this.lane = this.nextLane();
    (node.getComponent(node.name) as Comment<Data>).setBarrageInfo(data);
    node.setPosition(this.leftToRight ? -node.width : this.content.width, -this.lane);
  }

  private make(): Node {
    const node = this.pfbBarrage.instantiate();
    this.content.addChild(node);
    return node;
  }

  /** A low area has no lane that is far enough from any other. */
  private nextLane(): number {
    const { height } = this.content;
    const any = () => Math.random() * height;
    let lane = any();
    while (this.lane && height > 2 * APART && Math.abs(lane - this.lane) < APART) lane = any();
    return lane;
  }

  private hasLeft(node: Node, dt: number): boolean {
    const isOut = this.leftToRight ? node.x >= this.content.width : node.x + node.width <= 0;
    if (isOut) this.release(node);
    else node.x += this.moveSpeed * dt * (this.leftToRight ? 1 : -1);
    return isOut;
  }

  private release(node: Node): void {
    node.active = false;
    this.free.push(node);
  }
}

register(Barrage);
