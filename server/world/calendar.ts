import type { Activity, Common } from '../../content/made/messages';
import { DAY, SECOND } from './clock';
import type { Realm } from './realm';
import type { Role } from './roles';

/** How often an activity comes back; "always" never ends, "once" is for new roles: its days count from their first. */
type Rhythm = 'always' | 'once' | 'day' | 'week' | 'month';

/** A rule or a reward of an activity. What `cond` means is the activity's own affair. */
export interface Rule {
  cond: readonly string[];
  reward?: readonly (readonly [id: number, count: number])[];
}

interface Season {
  actId: number;
  every: Rhythm;
  /** First and last day, from 1: Monday, or the first of the month. Without them the whole of it. */
  from?: number;
  to?: number;
  /** Days after the end in which the player can still claim what was earned. */
  claimDays?: number;
  rules?: readonly Rule[];
}

/** First day, and the day after the last. */
type Days = readonly [from: number, to: number];

type World = Pick<Realm, 'clock'> & { disk: Pick<Realm['disk'], 'open'> };

const seasons = new Map<number, Season>();
/** Days that were set by hand, by activity. */
const movedDays = ({ disk }: World) => disk.open<Record<number, Days>>('seasons', () => ({}));

/** Says when an activity runs, by the days of China, and by which rules. */
export function season(one: Season): void {
  if (seasons.has(one.actId)) throw new Error(`activity ${one.actId} has two seasons`);
  seasons.set(one.actId, one);
}

/** The rules of an activity; none for one without. */
export const rulesOf = (actId: number): readonly Rule[] => seasons.get(actId)?.rules ?? [];

/** Has an activity run on these days; without any it goes by its season again. False when there is none of that id. */
export function moveSeason(world: World, actId: number, days?: Days): boolean {
  if (days) movedDays(world)[actId] = days;
  else delete movedDays(world)[actId];
  return seasons.has(actId);
}

export const rewardsIn = ({ reward = [] }: Rule): Common.Reward[] => reward.map(([id, count]) => ({ id, count }));

/** Each season of an activity has its own `uid`, which begins with the activity's id. */
export const activityOf = (uid: string): number => Number.parseInt(uid, 10);

/** The schedule's kind: by the calendar, for everybody at once. */
const BY_DATE = 1;
/** Longer than any month, shorter than two. */
const INTO_NEXT_MONTH = 31;
export const DAYS_A_WEEK = 7;
/** Day 0 was a Thursday. */
const DAYS_AFTER_MONDAY = 3;
const DAYS_OF_ALWAYS = 100 * 365;

/** The season of each activity that runs now or comes next: the client opens and closes it by itself. */
export const activities = (world: World, role?: Pick<Role, 'created'>): Activity.ActRow[] =>
  [...seasons.keys()].map(actId => activity(world, actId, role)!);

/** The same of one activity. */
export function activity(world: World, actId: number, role?: Pick<Role, 'created'>): Activity.ActRow | undefined {
  const season = seasons.get(actId);
  if (!season) return undefined;
  const { clock } = world;
  const today = clock.day();
  const firstDay = role ? clock.day(role.created * SECOND) : today;
  const begin = (day: number) => clock.midnight(day) / SECOND;
  const { claimDays = 0 } = season;
  const [from, to] = movedDays(world)[actId] ?? daysOf(season, today, firstDay);
  return {
    uid: `${actId}-${from}`,
    actId,
    openTimeS: begin(from),
    openTimeE: begin(to),
    showTimeS: begin(from),
    showTimeE: begin(to + claimDays),
    timeType: BY_DATE,
  };
}

/** The day on which the season of an activity begins that runs now or comes next. */
export const firstDayOf = (world: World, actId: number, role?: Pick<Role, 'created'>): number =>
  world.clock.day(activity(world, actId, role)!.openTimeS! * SECOND);

/**
 * The `uid` of the season in which the player can take part now, or nothing: what belongs to another one is over.
 * With `toClaim` also in the days after it, in which rewards can still be claimed.
 */
export function seasonOf(world: World, actId: number, toClaim = false, role?: Role): string {
  const now = world.clock.seconds();
  const { uid = '', openTimeS = 0, openTimeE = 0, showTimeE = 0 } = activity(world, actId, role) ?? {};
  return openTimeS <= now && now < (toClaim ? showTimeE : openTimeE) ? uid : '';
}

function daysOf(season: Season, today: number, firstDay: number): Days {
  const { every, from = 1, to = Number.POSITIVE_INFINITY, claimDays = 0 } = season;
  if (every === 'always') return [1, DAYS_OF_ALWAYS];
  if (every === 'once') return [firstDay + from - 1, firstDay + to];
  const begin = beginOf[every];
  const round = (first: number): Days => [first + from - 1, Math.min(first + to, nextOf(every, first))];
  const now = round(begin(today));
  return today < now[1] + claimDays ? now : round(nextOf(every, begin(today)));
}

/** The day on which the week of that day began. */
export const mondayOf = (day: number) => day - ((day + DAYS_AFTER_MONDAY) % DAYS_A_WEEK);

const beginOf = {
  day: (day: number) => day,
  week: mondayOf,
  month: (day: number) => day + 1 - new Date(day * DAY).getUTCDate(),
};

const nextOf = (every: keyof typeof beginOf, first: number) =>
  every === 'month' ? beginOf.month(first + INTO_NEXT_MONTH) : first + (every === 'week' ? DAYS_A_WEEK : 1);
