import { DAYS_A_WEEK, weekdayOf } from '../../content/rules/days';
import type { Clock } from './clock';
import { table } from './tables';

/** Whether a daily event is going on: a row of `limitedtimeactive`, for which Sunday is 0. */
export function isHour(row: number, clock: Clock): boolean {
  const { opendays = [], startTime = [] } = table('limitedtimeactive')[row];
  const second = clock.secondOfDay();
  const isDay = opendays.includes(weekdayOf(clock.day()) % DAYS_A_WEEK);
  return isDay && startTime.some(({ start, endl }) => second >= start && second < endl);
}
