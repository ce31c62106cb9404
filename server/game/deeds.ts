import { type Deed, dailyDeeds } from '../../content/rules/deeds';
import { DAY } from '../../content/rules/time';
import type { MadeUp } from '../world/people/made_up';
import { seen } from '../world/people/seen';
import { part, type Role } from '../world/roles';
import type { Player } from './player';

declare module '../world/people/person' {
  interface Person {
    /** How much it has done of something from one day to another, both included; without them in its whole life. */
    done(kind: Deed, first?: number, last?: number): number;
  }
}

type Deeds = Partial<Record<Deed, number>>;

/** Longer than any season asks back: earlier days count together, as day 0. */
const KEPT = 62;

const latest = part('deeds', () => ({ day: 0, done: {} as Deeds }));
/** The days before the latest on which something was done. */
const earlier = part<Record<number, Deeds>>('earlierDeeds', () => ({ 0: {} }));

type Listener = (player: Player, kind: Deed) => void;

const listeners: Listener[] = [];

/** Tells a feature whenever something was done: a reward may have been earned by it. */
export function onDeed(listener: Listener): void {
  listeners.push(listener);
}

/** Counts what a player has done. Tasks, passes and rankings ask for it by `person.done`, or by `doneBy`. */
export function deed(player: Player, kind: Deed, amount = 1): void {
  const { role, realm } = player;
  const last = latest(role);
  const today = realm.clock.day();
  if (last.day !== today) {
    earlier(role)[last.day] = last.done;
    forget(earlier(role), today - KEPT);
    Object.assign(last, { day: today, done: {} });
  }
  add(last.done, { [kind]: amount });
  for (const listener of listeners) listener(player, kind);
}

function forget(days: Record<number, Deeds>, first: number): void {
  for (const day of Object.keys(days).map(Number)) {
    if (!day || day >= first) continue;
    add(days[0], days[day]);
    delete days[day];
  }
}

function add(sum: Deeds, more: Deeds): void {
  for (const [kind, amount] of Object.entries(more) as [Deed, number][]) sum[kind] = (sum[kind] ?? 0) + amount;
}

function daysOf(role: Role) {
  const { day: today, done } = latest(role);
  const days = Object.entries(earlier(role)).map(([day, deeds]) => ({ day: Number(day), deeds }));
  days.push({ day: today, deeds: done });
  return (kind: Deed, first = 0, last = today): number => {
    let sum = 0;
    // rankings ask for everybody
    for (const { day, deeds } of days) if (first <= day && day <= last) sum += deeds[kind] ?? 0;
    return sum;
  };
}

/** What a role has done of something since a day began, that day included; without one in its whole life. */
export const doneBy = (role: Role, kind: Deed, since?: number): number => daysOf(role)(kind, since);

type Lived = (person: MadeUp, since: number) => number;

const lived: Partial<Record<Deed, Lived>> = {};

/** Says how much of something those whom the world made up have done since a day began, unless it is a little all day long. */
export function livesBy(kind: Deed, done: Lived): void {
  lived[kind] = done;
}

function livedBy(person: MadeUp) {
  const { life, luck, second, world } = person;
  const { pace, day, gone } = life;
  // the strongest do not do more than the diligent
  const zeal = Math.min(pace, 2);
  return (kind: Deed, since = 0): number => {
    const own = lived[kind];
    if (own) return own(person, since);
    const untilNow = second - world.clock.startOf(since);
    const days = Math.min(untilNow / DAY - gone, day / pace);
    return Math.floor(Math.max(0, days) * dailyDeeds(kind, zeal) * luck);
  };
}

seen('done', daysOf, livedBy);
