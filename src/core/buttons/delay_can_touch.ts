import { Button, Component, Node, register } from '../../engine';

const ABOVE_ALL = 9999;

/** Keeps every touch away for some frames, so that nobody taps what a tutorial is about to point at. */
export class DelayCanTouch extends Component {
  private _frame = 0;
  private _maskNd: Node | undefined;

  delayTouch(enabled: boolean, frames: number): void {
    if (!enabled || frames <= 0) return;
    this._frame = frames;
    this._maskNd ??= this.cover();
  }

  canTouch(): void {
    this._frame = 0;
    this._maskNd?.destroy();
    this._maskNd = undefined;
  }

  override update(): void {
    if (this._frame && !--this._frame) this.canTouch();
  }

  private cover(): Node {
    const mask = new Node('touch_mask');
    mask.setSize(this.node.width, this.node.height);
    mask.addComponent(Button);
    this.node.addChild(mask, ABOVE_ALL);
    return mask;
  }
}

register(DelayCanTouch);
