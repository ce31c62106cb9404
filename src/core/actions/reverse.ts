/*
 * Replaces the whole motion of the base class, so time, nextDelay, endToOrig and forever change
 * nothing here.
 */
import { call, delay, forever, type Action as Motion, type Node, register, sequence } from '../../engine';
import { Action } from './action';

export const ReverseMode = { VERTICAL: 0, HORIZONTAL: 1 } as const;

/** Mirrors a node every `delay` seconds. */
export class Reverse extends Action {
  reverseMode: number = ReverseMode.VERTICAL;

  protected override _setAction(_target: Node): Motion {
    return forever(
      sequence(
        delay(Math.abs(this.delay)),
        call(node => this.flip(node)),
      ),
    );
  }

  private flip(node: Node): void {
    // Only the sign changes, so the size stays: 1.5 becomes -1.5 and, one delay later, 1.5 again.
    if (this.reverseMode === ReverseMode.VERTICAL) node.scaleY = -node.scaleY;
    else node.scaleX = -node.scaleX;
  }
}

register(Reverse);
