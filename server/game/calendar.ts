import type { Activity } from '../../content/made/messages';
import { type Clock, DAY, SECOND } from '../world/clock';

/** How often an activity comes back; "always" never ends. */
type Rhythm = 'always' | 'week' | 'month';

interface Season {
  actId: number;
  every: Rhythm;
  /** First and last day, from 1: Monday, or the first of the month. Without them the whole of it. */
  from?: number;
  to?: number;
  /** Days after the end in which the player can still claim what was earned. */
  claimDays?: number;
}

/**
 * Which activities run when, by the days of China. A feature adds its activity here, and its rules and rewards to
 * `server/activities.json`.
 */
const SEASONS: Season[] = [
  // first recharge, seven days of signing in
  { actId: 10062, every: 'always' },
  { actId: 10201, every: 'always' },
  // boxes of the stage
  { actId: 10142, every: 'always' },
  // month cards
  { actId: 10145, every: 'month' },
  // race of levels
  { actId: 10154, every: 'week', to: 6, claimDays: 1 },
  // daily and treasure packs
  { actId: 10183, every: 'week' },
  { actId: 10188, every: 'week' },
  // spirits, abacus, weekend wheel
  { actId: 10157, every: 'week' },
  { actId: 10170, every: 'month', to: 9 },
  { actId: 10164, every: 'week', from: 5 },
];

/** The schedule's kind: by the calendar, for everybody at once. */
const BY_DATE = 1;
/** Longer than any month, shorter than two. */
const INTO_NEXT_MONTH = 31;
/** Day 0 was a Thursday. */
const DAYS_AFTER_MONDAY = 3;
const DAYS_OF_ALWAYS = 100 * 365;

/** The season of each activity that runs now or comes next: the client opens and closes it by itself. */
export function activities(clock: Clock): Activity.ActRow[] {
  const today = clock.day();
  const begin = (day: number) => clock.midnight(day) / SECOND;
  return SEASONS.map(season => {
    const { actId, claimDays = 0 } = season;
    const [from, to] = daysOf(season, today);
    return {
      uid: `${actId}-${from}`,
      actId,
      openTimeS: begin(from),
      openTimeE: begin(to),
      showTimeS: begin(from),
      showTimeE: begin(to + claimDays),
      timeType: BY_DATE,
    };
  });
}

/** The first day, and the day after the last. */
function daysOf({ every, from = 1, to = Number.POSITIVE_INFINITY, claimDays = 0 }: Season, today: number) {
  if (every === 'always') return [1, DAYS_OF_ALWAYS];
  const begin = beginOf[every];
  const round = (first: number) => [first + from - 1, Math.min(first + to, nextOf(every, first))];
  const now = round(begin(today));
  return today < now[1] + claimDays ? now : round(nextOf(every, begin(today)));
}

const beginOf = {
  week: (day: number) => day - ((day + DAYS_AFTER_MONDAY) % 7),
  month: (day: number) => day + 1 - new Date(day * DAY).getUTCDate(),
};

const nextOf = (every: 'week' | 'month', first: number) =>
  every === 'week' ? first + 7 : beginOf.month(first + INTO_NEXT_MONTH);
