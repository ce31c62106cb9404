import { type Action as Motion, type Node, register, scaleBy, scaleTo } from '../../engine';
import { Action } from './action';

export const ScaleMode = { NONE: 0, VERTICAL: 1, HORIZONTAL: 2 } as const;
export const ScaleType = { TO: 0, BY: 1 } as const;

/** Scales a node, as a whole or along one axis. */
export class Scale extends Action {
  scaleMode: number = ScaleMode.NONE;
  scaleType: number = ScaleType.TO;
  scale: readonly number[] = [];
  /** The scale to start from: by default the target's own. */
  origScale: number | undefined;

  protected override steps(target: Node): Motion[] {
    this.origScale ??= this.scaleMode === ScaleMode.VERTICAL ? target.scaleY : target.scaleX;
    const change = this.scaleType === ScaleType.BY ? scaleBy : scaleTo;
    return this.scale.map(factor => change(this.time, ...this.along(factor, [1, 1])));
  }

  protected override restore(target: Node): void {
    const { origScale } = this;
    if (this.isSetOrig && origScale !== undefined) {
      target.setScale(...this.along(origScale, [target.scaleX, target.scaleY]));
    }
  }

  /** The factor on the axes that the mode names, the rest elsewhere. */
  private along(factor: number, [x, y]: [number, number]): [number, number] {
    if (this.scaleMode === ScaleMode.VERTICAL) return [x, factor];
    if (this.scaleMode === ScaleMode.HORIZONTAL) return [factor, y];
    return [factor, factor];
  }
}

register(Scale);
