import type { Node } from '../../engine';

export interface Buff {
  readonly type: number;
  /** Seconds left. */
  cd: number;
  /** Uses left; 0 for a buff that only time ends. */
  leftTimes: number;
  /** What shows it. */
  readonly nodes: readonly Node[];
}

/** The buffs that are shown at one place of a unit, one under each key. */
export class BuffSlots {
  private readonly buffs = new Map<number, Buff>();

  get size(): number {
    return this.buffs.size;
  }

  /** Whether the buff under a key would end later than a new one. */
  outlasts(key: number, seconds: number): boolean {
    return (this.buffs.get(key)?.cd ?? 0) > seconds;
  }

  put(key: number, buff: Buff): void {
    const before = this.buffs.get(key);
    if (before) hide(before);
    this.buffs.set(key, buff);
  }

  /** Lets time pass, and gives what has ended. */
  pass(seconds: number): Buff[] {
    return this.end(buff => {
      buff.cd -= seconds;
      return buff.cd <= 0;
    });
  }

  /** Takes one use from each buff that has a number of them. */
  use(): void {
    this.end(buff => buff.leftTimes > 0 && --buff.leftTimes === 0);
  }

  /** Ends the buffs that fit, and gives them. */
  end(fits: (buff: Buff) => boolean): Buff[] {
    const ended: Buff[] = [];
    for (const [key, buff] of this.buffs) {
      if (!fits(buff)) continue;
      hide(buff);
      this.buffs.delete(key);
      ended.push(buff);
    }
    return ended;
  }
}

function hide({ nodes }: Buff): void {
  for (const node of nodes) node.destroy();
}
