/** Comes due once in so many seconds of frame time. */
export class Every {
  private waited = 0;

  constructor(
    private readonly seconds: number,
    /** What came too late counts for the next time. */
    private readonly carries = false,
  ) {}

  isDue(dt: number): boolean {
    this.waited += dt;
    if (this.waited < this.seconds) return false;
    this.waited = this.carries ? this.waited - this.seconds : 0;
    return true;
  }
}
