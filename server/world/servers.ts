import { DAY, HOUR, SECOND } from '../../content/rules/time';
import type { ServerEntry } from '../../content/schema/login';
import type { Clock } from './clock';
import type { Disk } from './disk/disk';
import { mended } from './disk/mended';
import list from './servers.json';

/** Ten in the morning, from midnight on. */
const OPENING = 10 * HOUR * SECOND;
/** What is told of a server that is open. */
const [BUSY, NEW, MAINTENANCE] = [-1, -3, -4];

const LISTED: readonly { name: string; opens: number; state?: number }[] = list.servers;
/** Further ones open at intervals, so that there is always one on which everybody is new. */
const { every, names } = list.later;
/** A name that comes back has one of these behind it. */
const AGAIN = ['', '二', '三', '四', '五', '六', '七', '八', '九'];

function nameOf(id: number): string {
  const place = id - LISTED.length - 1;
  if (place < 0) return LISTED[id - 1].name;
  return names[place % names.length] + (AGAIN[Math.floor(place / names.length)] ?? id);
}

/** Days after the world was founded. */
const opensOn = (id: number): number => LISTED[id - 1]?.opens ?? LISTED.at(-1)!.opens + every * (id - LISTED.length);

/** The servers of this world. Their opening days count from the day the world was first started. */
export class Servers {
  private readonly founded: number;

  constructor(
    disk: Disk,
    private readonly clock: Clock,
  ) {
    const today = clock.midnight(clock.day());
    this.founded = mended(disk.read('world'), { founded: today }, 'world').founded;
    disk.save('world', { founded: this.founded });
  }

  list(url: string): ServerEntry[] {
    return this.ids.map(id => ({ id, servid: id, name: nameOf(id), url, state: this.state(id) }));
  }

  /** Those that are listed from the start and those that have opened since. */
  private get count(): number {
    const since = this.clock.now() - this.opening(LISTED.length);
    return LISTED.length + Math.max(0, Math.floor(since / (every * DAY * SECOND)));
  }

  private get ids(): number[] {
    return Array.from({ length: this.count }, (_, index) => index + 1);
  }

  /** Those that have opened so far, the newest last. */
  get opened(): number[] {
    return this.ids.filter(id => this.opening(id) <= this.clock.now());
  }

  /** The name of the one that has opened last. */
  get newest(): string {
    return nameOf(this.opened.at(-1)!);
  }

  exists = (id: number): boolean => Number.isInteger(id) && id > 0 && id <= this.count;

  /** Whether the account may enter before a server opens and during maintenance. */
  isWhite(account: string): boolean {
    return list.white.includes(account);
  }

  admits(account: string, id: number): boolean {
    if (!this.exists(id)) return false;
    const state = this.state(id);
    return this.isWhite(account) || (state <= 0 && state !== MAINTENANCE);
  }

  /** Days since the server opened, 0 on the first: now, or at a time in milliseconds. */
  age(id: number, time = this.clock.now()): number {
    return this.clock.day(time) - this.clock.day(this.opening(id));
  }

  private state(id: number): number {
    const opening = this.opening(id);
    if (opening > this.clock.now()) return opening / SECOND;
    return this.opening(id + 1) > this.clock.now() ? NEW : (LISTED[id - 1]?.state ?? BUSY);
  }

  /** In milliseconds. */
  private opening(id: number): number {
    return this.clock.midnight(this.clock.day(this.founded) + opensOn(id)) + OPENING;
  }
}
