/** In milliseconds. */
export const SECOND = 1000;

/** The time of the world. Every date and deadline is taken from here, so that a test can move them all. */
export class Clock {
  private ahead = 0;

  /** Milliseconds since 1970. */
  now(): number {
    return Date.now() + this.ahead;
  }

  /** Whole seconds since 1970, as messages carry them. */
  seconds(): number {
    return Math.floor(this.now() / SECOND);
  }

  /** Moves the world to a time in milliseconds; it runs on from there. */
  set(time: number): void {
    this.ahead = time - Date.now();
  }
}
