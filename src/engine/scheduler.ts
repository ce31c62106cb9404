/** Who owns a timer. Timers of an owner that rests (an inactive component) wait. */
export type TimerOwner = object & { readonly resting?: boolean };

export type TimerCall = (dt: number) => void;

interface Timer {
  readonly owner: TimerOwner;
  readonly call: TimerCall;
  readonly interval: number;
  /** Calls still to make. */
  left: number;
  /** Seconds until the next call. */
  wait: number;
  /** Seconds since the last call. */
  since: number;
  /** The frame that saw its birth: counting starts with the next one. */
  readonly born: number;
  gone: boolean;
}

/** Timers of any object: they fire at most once a frame, in the order of their times, equal ones in the order they were made. */
export class Scheduler {
  private timers: Timer[] = [];
  private readonly paused = new WeakSet<TimerOwner>();
  /** Looking them up costs more than counting down. */
  private hasPaused = false;
  private frame = 0;

  constructor(private readonly fail: (error: unknown) => void) {}

  /**
   * Calls back every `interval` seconds (0: every frame), first after `delay`, `repeat` + 1 times.
   * The same callback of the same owner scheduled again replaces the first.
   */
  schedule(
    owner: TimerOwner,
    call: TimerCall,
    interval = 0,
    repeat = Number.POSITIVE_INFINITY,
    delay = interval,
  ): void {
    this.unschedule(owner, call);
    this.timers.push({ owner, call, interval, left: repeat + 1, wait: delay, since: 0, born: this.frame, gone: false });
  }

  once(owner: TimerOwner, call: TimerCall, delay = 0): void {
    this.schedule(owner, call, 0, 0, delay);
  }

  unschedule(owner: TimerOwner, call: TimerCall): void {
    for (const timer of this.timers) if (timer.owner === owner && timer.call === call) timer.gone = true;
  }

  unscheduleAll(owner: TimerOwner): void {
    for (const timer of this.timers) if (timer.owner === owner) timer.gone = true;
  }

  pause(owner: TimerOwner): void {
    this.paused.add(owner);
    this.hasPaused = true;
  }

  resume(owner: TimerOwner): void {
    this.paused.delete(owner);
  }

  /** How many timers are alive. */
  get size(): number {
    return this.timers.filter(timer => !timer.gone).length;
  }

  /** Opens a frame: timers made from now on wait for the next one. */
  begin(): void {
    this.frame++;
  }

  step(dt: number): void {
    const due: Timer[] = [];
    let kept = 0;
    for (const timer of this.timers) {
      if (timer.gone) continue;
      this.timers[kept++] = timer;
      if (timer.born === this.frame) continue;
      if (timer.owner.resting || (this.hasPaused && this.paused.has(timer.owner))) continue;
      timer.wait -= dt;
      timer.since += dt;
      if (timer.wait <= 0) due.push(timer);
    }
    this.timers.length = kept;
    if (due.length > 1) due.sort((a, b) => a.wait - b.wait);
    for (const timer of due) if (!timer.gone) this.fire(timer);
  }

  private fire(timer: Timer): void {
    const { since, interval } = timer;
    timer.since = 0;
    timer.left--;
    timer.gone = timer.left <= 0;
    // what a long frame ran over keeps the beat, but never becomes a burst of calls
    timer.wait = interval ? interval + (timer.wait % interval) : 0;
    try {
      timer.call.call(timer.owner, since);
    } catch (error) {
      this.fail(error);
    }
  }
}
