import { HOUR, SECOND } from '../../content/rules/time';
import type { ServerEntry } from '../../content/schema/login';
import type { Clock } from './clock';
import type { Disk } from './disk/disk';
import { mended } from './disk/mended';
import list from './servers.json';

/** Ten in the morning, from midnight on. */
const OPENING = 10 * HOUR * SECOND;
const MAINTENANCE = -4;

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
    return list.servers.map(({ name }, index) => {
      const id = index + 1;
      return { id, servid: id, name, url, state: this.state(id) };
    });
  }

  /** Those that have opened so far, the newest last. */
  get opened(): number[] {
    return list.servers.map((_server, index) => index + 1).filter(id => this.opening(id) <= this.clock.now());
  }

  /** The name of the one that has opened last. */
  get newest(): string {
    return list.servers[this.opened.at(-1)! - 1].name;
  }

  exists = (id: number) => !!list.servers[id - 1];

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
    return opening > this.clock.now() ? opening / SECOND : list.servers[id - 1].state;
  }

  /** In milliseconds. */
  private opening(id: number): number {
    return this.clock.midnight(this.clock.day(this.founded) + list.servers[id - 1].opens) + OPENING;
  }
}
