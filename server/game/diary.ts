import { DAY, MINUTE, SECOND } from '../../content/rules/time';
import type { Clock } from '../world/clock';
import { NotSaved } from '../world/disk/disk';
import { attempt, carryOut } from '../world/disk/unit';
import type { Realm } from '../world/realm';
import { LONGEST_PAUSE } from '../world/schedule';
import { Appointments, keep } from './appointments';
import { Chores } from './chores';
import type { Game } from './game';
import { handOver } from './legacies';
import type { Player } from './player';

/** One of the game's servers with all that belongs to it, as its players know it, too. */
export interface Server {
  game: Game;
  realm: Realm;
  /** 0 for all of them together. */
  serverId: number;
}

/** As much of it as one needs to look something up. */
export type Where = Pick<Server, 'realm' | 'serverId'>;

interface Happening {
  /** Seconds of a day in China. */
  at: readonly number[];
  /** The days on which it happens: without this, all. */
  isDay?(day: number, server: Server): boolean;
  /** How many still count of those that nobody was there to see: the latest one, unless it says more. */
  latest?: number;
  /** Once for all servers, not on each. */
  shared?: boolean;
  act(server: Server): void;
}

interface Due {
  second: number;
  act(): unknown;
}

/** Milliseconds that chores take at a time. Writing down what they change takes as long again. */
const SLICE = 3;
const RETRY = 1000;

/** Whoever sleeps longer finds the world as if it had been so long, in seconds: nothing takes more time than that. */
const LONGEST_SLEEP = 14 * DAY;

const happenings: Happening[] = [];

/**
 * Says what happens when, on every server on which somebody has a role. Each event happens once, in order with all
 * others, whole or not at all, before the next request is answered. To whoever asks for the time meanwhile it is the
 * second in which the event was due.
 */
export function happens(happening: Happening): void {
  happenings.push({ ...happening, at: happening.at.toSorted((one, other) => other - one) });
}

/** The full minutes of a day after a second and up to another one: what goes on all the time happens in each. */
export function minutes(after: number, until: number): number[] {
  const first = Math.floor(after / MINUTE) + 1;
  return Array.from({ length: Math.floor(until / MINUTE) - first + 1 }, (_, index) => (first + index) * MINUTE);
}

/** Has all that is due happen. */
export class Diary {
  readonly appointments = new Appointments();
  readonly chores = new Chores();
  /** The next second in which anything may happen by the calendar. */
  private quietUntil = 0;
  private isRead = false;
  private slice: NodeJS.Timeout | undefined;

  constructor(private readonly game: Game) {}

  /** Also what is still to be done for a player's role. */
  catchUp(player?: Player): void {
    const { clock } = this.game.realm;
    const now = clock.seconds();
    const { first } = this.appointments;
    if (now >= Math.min(this.quietUntil, first?.second ?? now + 1, this.chores.due ?? now + 1)) {
      if (this.carryOut(() => this.live(now))) this.quietUntil = nextAfter(now, clock);
    }
    if (this.chores.due === undefined) return;
    if (player?.hasRole) this.carryOut(() => this.chores.doFor(player.role.roleId));
    this.slice ??= setTimeout(() => this.goOn());
  }

  close(): void {
    clearTimeout(this.slice);
  }

  private goOn(): void {
    const isDone = this.carryOut(() => this.chores.goOn(SLICE));
    this.slice = this.chores.due === undefined ? undefined : setTimeout(() => this.goOn(), isDone ? 0 : RETRY);
  }

  private carryOut(work: () => void): boolean {
    try {
      carryOut(work, changes => this.game.realm.disk.write(changes));
      return true;
    } catch (error) {
      // what is remembered of it may not have happened
      this.isRead = false;
      this.quietUntil = this.game.realm.clock.seconds() + 1;
      if (!(error instanceof NotSaved)) console.error('The world stands still:', error);
      return false;
    }
  }

  private live(now: number): void {
    const { clock, disk, roles } = this.game.realm;
    const inhabited = this.inhabited();
    if (!inhabited.length) return;
    const lived = disk.open('diary', () => ({ until: roles.lastSeen() }));
    if (!this.isRead) {
      const servers = inhabited.map(({ server }) => server);
      clock.holdAt(lived.until, () => servers.forEach(handOver));
      this.appointments.read(servers);
      this.chores.read(servers);
    }
    this.isRead = true;
    const due = inhabited.flatMap(({ server, since }) => dueOn(server, Math.max(since, lived.until), now));
    // the next one is the last
    due.sort((one, other) => one.second - other.second).reverse();
    const earliest = Math.max(lived.until, now - LONGEST_SLEEP);
    for (let event = this.next(due, earliest); event && event.second <= now; event = this.next(due, earliest)) {
      this.chores.finish(event.second);
      clock.holdAt(event.second, event.act);
    }
    this.chores.finish(now);
    lived.until = Math.max(lived.until, now);
  }

  /** What comes next: the first of what is due by the calendar, or an appointment, which may be late. */
  private next(due: Due[], earliest: number): Due | undefined {
    const { first } = this.appointments;
    const second = Math.max(earliest, first?.second ?? 0);
    const listed = due.at(-1);
    return first && !(listed && listed.second <= second) ? { second, act: () => keep(first) } : due.pop();
  }

  /** The servers on which somebody lives, and since when: nothing has happened there before. */
  private inhabited(): { server: Server; since: number }[] {
    const { game } = this;
    const { realm } = game;
    const begun = [...realm.roles.begun()];
    if (begun.length) begun.push([0, Math.min(...begun.map(([, since]) => since))]);
    return begun.map(([serverId, since]) => ({ server: { game, realm, serverId }, since }));
  }
}

/** What has been due on a server after a second. */
function dueOn(server: Server, since: number, now: number): Due[] {
  const due: Due[] = [];
  const what = `What was due on server ${server.serverId}`;
  for (const happening of happenings) {
    const { shared = false, act } = happening;
    if (shared !== !server.serverId) continue;
    const happen = () => attempt(what, () => act(server));
    attempt(what, () => {
      due.push(...latestOf(happening, server, since, now).map(second => ({ second, act: happen })));
    });
  }
  return due;
}

function latestOf({ at, isDay, latest = 1 }: Happening, server: Server, since: number, now: number): number[] {
  const { clock } = server.realm;
  const today = clock.day();
  const first = Math.max(clock.day(since * SECOND), today - LONGEST_PAUSE);
  const found: number[] = [];
  for (let day = today; day >= first && found.length < latest; day--) {
    if (isDay && !isDay(day, server)) continue;
    const midnight = clock.startOf(day);
    found.push(...at.map(second => midnight + second).filter(second => since < second && second <= now));
  }
  return found.slice(0, latest);
}

function nextAfter(now: number, clock: Clock): number {
  const midnight = clock.startOf();
  const today = happenings.flatMap(({ at }) => at.filter(second => midnight + second > now));
  return midnight + Math.min(DAY, ...today);
}
