/** In milliseconds. So long the others wait at most for one link, unless a single request takes longer. */
const SLICE = 5;
/** A link may take this part of the server's time. */
const SHARE = 0.25;
/** And so much at once: a login on a slow machine, say. */
const RESERVE = 5000;

/** How much of the server's time one link has left. */
export class Budget {
  private left = RESERVE;
  private slice = 0;
  private since = performance.now();

  /** Gives the milliseconds to wait until the next request; nothing when it may follow at once. */
  spend(time: number): number | undefined {
    const now = performance.now();
    this.left = Math.min(RESERVE, this.left + (now - this.since) * SHARE) - time;
    this.since = now;
    this.slice += time;
    if (this.slice < SLICE) return undefined;
    this.slice = 0;
    return Math.max(0, -this.left / SHARE);
  }
}
