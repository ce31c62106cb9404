/** In milliseconds. So long the others wait at most, unless a single request takes longer. */
const SLICE = 5;
/** A link may take this part of the server's time. */
const SHARE = 0.25;
/** And so much at once: a login on a slow machine, say. */
const RESERVE = 5000;
/** What a link has had counts half after this time. */
const HALF_FORGOTTEN = 10_000;

/** How much of the server's time one link has had, and has left. */
export class Budget {
  private left = RESERVE;
  private slice = 0;
  private had = 0;
  private since = performance.now();

  /** What it has had lately. */
  get lately(): number {
    return this.had * 2 ** ((this.since - performance.now()) / HALF_FORGOTTEN);
  }

  /** Gives the milliseconds to wait until the next request; nothing when it may follow at once. */
  spend(time: number): number | undefined {
    const now = performance.now();
    this.had = this.lately + time;
    this.left = Math.min(RESERVE, this.left + (now - this.since) * SHARE) - time;
    this.since = now;
    this.slice += time;
    if (this.slice < SLICE) return undefined;
    this.slice = 0;
    return Math.max(0, -this.left / SHARE);
  }
}
