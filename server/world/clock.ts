import { DAY, HOUR, SECOND } from '../../content/rules/time';
import type { Disk } from './disk/disk';
import { mended } from './disk/mended';
import { otherwise } from './disk/unit';

/** All players live in China: UTC+8. In milliseconds. */
const CHINA_AHEAD = 8 * HOUR * SECOND;
const FILE = 'clock';
/** The world waits for a clock that was put back, but not for one that was wrong by more than this. */
const LONGEST_WAIT = 7 * DAY * SECOND;

const wholeDays = (time: number) => DAY * SECOND * Math.ceil(time / (DAY * SECOND));

/** The time of the world. Every date and deadline is taken from here, so that a test can move them all. */
export class Clock {
  private ahead: number;
  private latest = 0;
  /** When it was last asked, by a watch that nobody can set, and by the machine's clock. */
  private asked = performance.now();
  private machine = Date.now();
  /** So many whole days the world is ahead since that clock was put back. */
  private lead = 0;
  /** While something happens at a time of its own. */
  private held?: number;

  /** A world that was moved on stays there after a restart: its roles remember times that would else lie ahead. */
  constructor(private readonly disk?: Disk) {
    this.ahead = mended(disk?.read(FILE), { ahead: 0 }, FILE).ahead;
  }

  /**
   * Milliseconds since 1970. They never run backwards: after the machine's clock was put back they pass half as fast
   * until it has caught up. After more than a week the world stays ahead, at the same hour of another day.
   */
  now(): number {
    if (this.held !== undefined) return this.held;
    const [asked, machine] = [performance.now(), Date.now()];
    const passed = asked - this.asked;
    const earliest = this.latest + passed / 2;
    // it was wrong only while the machine started, say
    const leap = machine - this.machine - passed;
    if (leap >= DAY * SECOND) this.lead = Math.max(0, this.lead - wholeDays(leap));
    const behind = earliest - (machine + this.ahead + this.lead);
    if (behind > LONGEST_WAIT) this.lead += wholeDays(behind);
    this.latest = Math.max(machine + this.ahead + this.lead, earliest);
    Object.assign(this, { asked, machine });
    return Math.floor(this.latest);
  }

  /** The world has lived up to this second: it goes on from there. */
  resume(second: number): void {
    this.latest = Math.max(this.now(), second * SECOND);
  }

  /** Does something that was due in a second as if it were that second now. */
  holdAt(second: number, work: () => void): void {
    const { held } = this;
    this.held = second * SECOND;
    try {
      work();
    } finally {
      this.held = held;
    }
  }

  /** Whole seconds since 1970, as messages carry them. */
  seconds(): number {
    return Math.floor(this.now() / SECOND);
  }

  /** Number of the day in China, now or at a time in milliseconds: daily things begin anew with it. */
  day(time = this.now()): number {
    return Math.floor((time + CHINA_AHEAD) / (DAY * SECOND));
  }

  /** When a day begins in China, in milliseconds. */
  midnight(day: number): number {
    return day * DAY * SECOND - CHINA_AHEAD;
  }

  /** The same in seconds, without a day that of today. */
  startOf(day = this.day()): number {
    return this.midnight(day) / SECOND;
  }

  /** Seconds since midnight in China, now or in a second since 1970. */
  secondOfDay(second = this.seconds()): number {
    return second - this.startOf(this.day(second * SECOND));
  }

  /** Moves the world to a time in milliseconds; it runs on from there. */
  set(time: number): void {
    const { ahead, latest, lead } = this;
    otherwise(() => Object.assign(this, { ahead, latest, lead }));
    this.ahead = time - Date.now();
    this.lead = 0;
    this.latest = time;
    this.disk?.save(FILE, { ahead: this.ahead });
  }
}
