/** How much of a pull beyond the end is followed. */
const STRETCH = 0.4;
const BOUNCE_SECONDS = 0.35;
/** Share of the speed that is left after a second of gliding. */
const GLIDE = 0.08;
/** Units a second; slower is standing still. */
const REST = 12;
/** Share of a frame's speed in the measured one. */
const FRESH = 0.45;

interface Way {
  from: number;
  to: number;
  readonly seconds: number;
  passed: number;
}

/** Movement of a scrolled content along one axis. `offset` is the distance from its start. */
export class ScrollAxis {
  offset = 0;
  /** The offset at which the end shows. */
  max = 0;
  inertia = true;
  elastic = true;

  private speed = 0;
  private dragged = 0;
  private way: Way | undefined;

  get isBeyond(): boolean {
    return this.offset < 0 || this.offset > this.max;
  }

  /** How much there is before and after what shows, up to `most`. */
  beyond(most: number): [before: number, after: number] {
    const upTo = (length: number) => Math.min(most, Math.max(0, length));
    return [upTo(this.offset), upTo(this.max - this.offset)];
  }

  within(offset: number): number {
    return Math.min(this.max, Math.max(0, offset));
  }

  stop(): void {
    this.speed = 0;
    this.way = undefined;
  }

  drag(distance: number): void {
    this.dragged += distance;
    const next = this.offset + distance * (this.elastic && this.isBeyond ? STRETCH : 1);
    this.offset = this.elastic ? next : this.within(next);
  }

  /** Measures the speed of the finger. */
  measure(dt: number): void {
    this.speed += (this.dragged / dt - this.speed) * FRESH;
    this.dragged = 0;
  }

  go(to: number, seconds = 0): void {
    this.stop();
    if (seconds > 0) this.way = { from: this.offset, to: this.within(to), seconds, passed: 0 };
    else this.offset = this.within(to);
  }

  /** Follows a content whose part in sight has moved: what runs goes on from there. */
  shift(distance: number): void {
    this.offset += distance;
    if (!this.way) return;
    this.way.from += distance;
    this.way.to += distance;
  }

  /** Moves on by itself; false once it rests. */
  step(dt: number): boolean {
    if (this.way) return this.follow(this.way, dt);
    if (this.isBeyond) {
      this.go(this.offset, BOUNCE_SECONDS);
      return true;
    }
    if (!this.inertia || Math.abs(this.speed) < REST) {
      this.speed = 0;
      return false;
    }
    const next = this.offset + this.speed * dt;
    this.offset = this.elastic ? next : this.within(next);
    this.speed *= GLIDE ** dt;
    return true;
  }

  private follow(way: Way, dt: number): boolean {
    way.passed = Math.min(way.seconds, way.passed + dt);
    const left = 1 - way.passed / way.seconds;
    this.offset = way.to + (way.from - way.to) * left ** 3;
    if (left === 0) this.way = undefined;
    return true;
  }
}
