import { type Action as Motion, moveTo, type Node, type Point, register } from '../../engine';
import { Action } from './action';

export const Direction = { TOP: 0, LEFT: 1, RIGHT: 2, BOTTOM: 3 } as const;

const WAYS = [
  [0, 1],
  [-1, 0],
  [1, 0],
  [0, -1],
];

/** Moves a node to and fro, or from point to point; each leg takes half of the time. */
export class Move extends Action {
  /** Units from the start to the far end of the way, which goes there and back. */
  length = 0;
  direction: number = Direction.TOP;
  /** Places to go to one after the other, in place of a way there and back. */
  points: readonly Point[] | undefined;
  /** Where the way begins: by default where the target stands at first. */
  origPos: Point | undefined;

  protected override steps(target: Node): Motion[] {
    if (!this.time) return [];
    this.origPos ??= { x: target.x, y: target.y };
    this.restore(target);
    const { x, y } = target;
    const [right, up] = WAYS[this.direction];
    const points = this.points ?? [
      { x: x + right * this.length, y: y + up * this.length },
      { x, y },
    ];
    return points.map(point => moveTo(Math.abs(this.time) / 2, point.x, point.y));
  }

  protected override restore(target: Node): void {
    if (this.isSetOrig && this.origPos) target.setPosition(this.origPos.x, this.origPos.y);
  }
}

register(Move);
