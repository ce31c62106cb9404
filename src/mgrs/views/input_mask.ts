/*
 * Counts requests to block touches, in total and by name, and shows the mask node until the total
 * is back at zero. The total alone decides; the counts by name serve to report a surplus hide.
 */
import type { Node } from '../../engine';

/** Keeps touches from the game as long as anybody asks for it. */
export class InputMask {
  private total = 0;
  private readonly byName = new Map<string, number>();

  constructor(private readonly node: Node) {
    node.active = false;
  }

  get isShown(): boolean {
    return this.node.active;
  }

  show(name: string): void {
    this.count(name, 1);
    this.total++;
    globalThis.SHOWMASK = true;
    this.node.active = true;
  }

  hide(name?: string): void {
    // Without a name just the total goes down, and nothing is reported.
    const left = name === undefined ? 0 : this.count(name, -1);
    this.total--;
    if (this.total <= 0) this.clear();
    else if (left < 0) console.error('多减了', name);
  }

  clear(): void {
    this.total = 0;
    this.byName.clear();
    globalThis.SHOWMASK = false;
    this.node.active = false;
  }

  private count(name: string, step: number): number {
    const count = (this.byName.get(name) ?? 0) + step;
    this.byName.set(name, count);
    return count;
  }
}
