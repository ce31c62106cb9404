import { Component, type Node, register } from '../../engine';

/** A place on which the light can stop. */
export interface Lit {
  setLight(on: boolean): void;
}

/** How the light runs; times are in seconds. */
export interface Pace {
  /** Full rounds before it looks for its slot. */
  laps: number;
  tick: number;
  /** The last steps take longer. */
  slow?: { steps: number; tick: number };
  /** From its last step until the prize is told. */
  rest?: number;
  /** In place of rounds it jumps about so many times, but never to the last slot. */
  jumps?: number;
  /** The next run begins on the slot where this one ends, not on the one after it. */
  stays?: boolean;
}

/** A light that runs from slot to slot and stops on the one that was drawn. A tap skips the way. */
export class light_ring extends Component {
  slots: readonly Lit[] = [];
  /** Lies over the slots while the light runs. */
  cover: Node | undefined;
  /** Told of each place to which the light comes. */
  moved: ((place: number) => void) | undefined;
  /** Where the next run begins. */
  place = 0;
  private lit: Lit | undefined;
  private run: { to: number; pace: Pace; left: number; done(): void } | undefined;
  private wait = 0;

  override onLoad(): void {
    this.cover?.on('click', () => this.skip(), this);
  }

  get isRunning(): boolean {
    return !!this.run;
  }

  runTo(to: number, pace: Pace, done: () => void): void {
    const { length } = this.slots;
    this.place %= length;
    const way = to - this.place;
    const left = pace.jumps ?? pace.laps * length + (pace.stays && way < 0 ? way + length : way) + 1;
    this.run = { to, pace, left, done };
    if (pace.jumps) this.place = this.next(pace);
    this.wait = pace.tick;
    if (this.cover) this.cover.active = true;
  }

  /** Puts the light where it belongs at once. */
  stopOn(place: number): void {
    this.lit?.setLight(false);
    this.lit = this.slots[place];
    this.lit?.setLight(true);
    this.place = place;
    this.moved?.(place);
  }

  skip(): void {
    if (this.run) this.arrive(this.run);
  }

  override update(dt: number): void {
    const { run } = this;
    if (!run) return;
    this.wait -= dt;
    while (this.wait <= 0 && run.left) this.step(run);
    if (this.wait <= 0) this.arrive(run);
  }

  private step(run: NonNullable<typeof this.run>): void {
    const { pace } = run;
    const next = this.next(pace);
    this.stopOn(this.place);
    run.left--;
    if (run.left) this.place = next;
    const isSlow = pace.slow && run.left <= pace.slow.steps;
    this.wait += run.left ? (isSlow ? pace.slow!.tick : pace.tick) : (pace.rest ?? 0);
  }

  private next({ jumps }: Pace): number {
    const { length } = this.slots;
    return jumps ? Math.floor(Math.random() * (length - 1)) : (this.place + 1) % length;
  }

  private arrive({ to, pace, done }: NonNullable<typeof this.run>): void {
    this.stopOn(to);
    if (!pace.stays) this.place = (to + 1) % this.slots.length;
    this.run = undefined;
    if (this.cover) this.cover.active = false;
    done();
  }
}

register(light_ring);
