import { call, type Action as Motion, type Node, register, rotateBy, rotateTo, sequence } from '../../engine';
import { Action } from './action';

export const RotateType = { TO: 0, BY: 1 } as const;

const ROUND = 360;

/** Turns a node, to angles by the shorter way or by them; in degrees, clockwise. */
export class Rotate extends Action {
  rotateMode: number = RotateType.TO;
  rotate: readonly number[] = [];
  /** The angle to start from: by default the target's own. */
  origRotate: number | undefined;

  protected override steps(target: Node): Motion[] {
    this.origRotate ??= target.rotation;
    this.restore(target);
    const turn = this.rotateMode === RotateType.BY ? rotateBy : turnTo;
    return this.rotate.map(angle => turn(this.time, angle));
  }

  protected override restore(target: Node): void {
    target.rotation = this.origRotate ?? target.rotation;
  }

  override stop(): void {
    super.stop();
    this.restore(this.moved);
  }
}

function turnTo(seconds: number, angle: number): Motion {
  const comeNear = call(node => {
    node.rotation += ROUND * Math.round((angle - node.rotation) / ROUND);
  });
  return sequence(comeNear, rotateTo(seconds, angle));
}

register(Rotate);
