import { Component } from '../../engine';

/** An endless effect, which reads from its phase how it looks. */
export abstract class BaseAnim extends Component {
  /** Effects with the same number above 0 move in step, as fast as the first of them. */
  group = 0;
  /** How much of a round it is ahead of its group. */
  timeOffset = 0;
  /** Rounds a second. */
  speed = 1;
  /** From 0 to about 1. */
  protected phase = 0;
  private hasClock = false;

  protected initGroup(speed: number): void {
    this.speed = speed;
    this.hasClock = this.group > 0 && speed > 0;
    if (this.hasClock) kivra.AnimMgr.addAnim(this.group, speed);
  }

  override update(dt: number): void {
    if (this.group > 0) {
      const now = kivra.AnimMgr.now(this.group) + Math.max(0, this.timeOffset);
      this.phase = now > 1 ? now % 1 : now;
    } else this.phase = this.phase >= 1 ? 0 : this.phase + this.speed * dt;
  }

  override onDestroy(): void {
    if (this.hasClock) kivra.AnimMgr.delAnim(this.group);
  }
}
