import { Component, register } from '../engine';

interface Clock {
  /** Rounds a second. */
  readonly speed: number;
  /** From 0 to 1. */
  now: number;
  /** How many effects follow this clock. */
  count: number;
}

/** Clocks by key: effects that share one pulse in step. */
export class AnimMgr extends Component {
  private readonly clocks = new Map<string | number, Clock>();

  /** The first who asks for a key sets its speed. */
  addAnim(key: string | number, speed: number): void {
    const clock = this.clocks.get(key);
    if (clock) clock.count++;
    else this.clocks.set(key, { speed, now: 0, count: 1 });
  }

  delAnim(key: string | number): void {
    const clock = this.clocks.get(key);
    if (!clock) {
      console.error('can not find anim', key);
      return;
    }
    if (--clock.count <= 0) this.clocks.delete(key);
  }

  now(key: string | number): number {
    return this.clocks.get(key)?.now ?? 0;
  }

  override update(dt: number): void {
    for (const clock of this.clocks.values()) clock.now = clock.now >= 1 ? 0 : clock.now + clock.speed * dt;
  }
}

register(AnimMgr);
