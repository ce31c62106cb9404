/** So many times within a while, and no more. */
export class Limit {
  private readonly counts = new Map<string | number, number>();
  private since = 0;

  constructor(
    private readonly times: number,
    private readonly milliseconds: number,
  ) {}

  /** Counts one time more for somebody, or for all. */
  allows(who: string | number = ''): boolean {
    const now = performance.now();
    if (now - this.since >= this.milliseconds) {
      this.counts.clear();
      this.since = now;
    }
    const count = (this.counts.get(who) ?? 0) + 1;
    this.counts.set(who, count);
    return count <= this.times;
  }
}
