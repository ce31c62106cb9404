import { DAYS_A_WEEK, dateOf, festivalOn, mondayOf } from '../../content/rules/days';

/**
 * How often something begins anew. "always" never ends; "once" is for new roles and "opening" for new servers: their
 * days count from the first one there.
 */
type Rhythm = 'always' | 'once' | 'opening' | 'day' | 'week' | 'month' | 'festival';

/** When something runs, by the days of China. */
export interface Schedule {
  every: Rhythm;
  /** First and last day, from 1: Monday, or the first of the month. Without them the whole of it. */
  from?: number;
  to?: number;
  /** On which of these days: without this, on all. After a day of rest it begins anew. */
  isDay?(day: number): boolean;
}

/** First day, and the day after the last. */
export type Days = readonly [from: number, to: number];

const ALWAYS = 100 * 365;
/** Longer than any month, shorter than two. */
const INTO_NEXT_MONTH = 31;
/** What comes back does so within so many days. */
export const LONGEST_PAUSE = 366;

const firstOfMonth = (day: number) => day + 1 - dateOf(day);

/** The time around a day after which it begins anew. `born` is the first day of who is new. */
const rounds: Record<Rhythm, (day: number, born: number) => Days> = {
  always: () => [1, ALWAYS],
  once: (_day, born) => [born, born + ALWAYS],
  opening: (_day, born) => [born, born + ALWAYS],
  day: day => [day, day + 1],
  week: day => [mondayOf(day), mondayOf(day) + DAYS_A_WEEK],
  month: day => [firstOfMonth(day), firstOfMonth(firstOfMonth(day) + INTO_NEXT_MONTH)],
  festival(day) {
    const { first, last } = festivalOn(day) ?? { first: day, last: day - 1 };
    return [first, last + 1];
  },
};

/** The days in a row to which this one belongs; nothing when it does not run then. */
export function runOn({ every, from = 1, to = ALWAYS, isDay }: Schedule, day: number, born: number): Days | undefined {
  const [begin, next] = rounds[every](day, born);
  const [first, end] = [begin + from - 1, Math.min(begin + to, next)];
  const isOn = (each: number) => first <= each && each < end && (!isDay || isDay(each));
  if (!isOn(day)) return undefined;
  if (!isDay) return [first, end];
  const run = [day, day + 1] as [number, number];
  while (isOn(run[0] - 1)) run[0]--;
  while (isOn(run[1])) run[1]++;
  return run;
}

/** What was found last, by `grace`: everybody asks for the same day, over and over. */
const latest = new WeakMap<Schedule, Record<number, { today: number; run?: Days }>>();

/** The days on which it runs now, ran up to `grace` days ago, or runs next. For who is new there is only one time. */
export function runNear(schedule: Schedule, today: number, born: number, grace = 0): Days | undefined {
  const { every, from = 1, to = ALWAYS } = schedule;
  if (every === 'once' || every === 'opening') {
    return runOn(schedule, Math.min(Math.max(today, born + from - 1), born + to - 1), born);
  }
  const known = latest.get(schedule) ?? {};
  if (known[grace]?.today !== today) known[grace] = { today, run: search(schedule, today, grace) };
  latest.set(schedule, known);
  return known[grace].run;
}

function search(schedule: Schedule, today: number, grace: number): Days | undefined {
  for (let ago = 0; ago <= grace; ago++) {
    const run = runOn(schedule, today - ago, today);
    if (run) return run;
  }
  for (let day = today + 1; day <= today + LONGEST_PAUSE; day++) {
    const run = runOn(schedule, day, today);
    if (run) return run;
  }
  return undefined;
}
