import { DAYS_A_WEEK, weekdayOf } from '../../content/rules/days';
import { type Clock, SECOND } from './clock';
import { table } from './tables';

/** Whether a daily event is going on: a row of `limitedtimeactive`, for which Sunday is 0. */
export function isHour(row: number, clock: Clock): boolean {
  const { opendays = [], startTime = [] } = table('limitedtimeactive')[row];
  const now = clock.now();
  const day = clock.day(now);
  const second = (now - clock.midnight(day)) / SECOND;
  const isDay = opendays.includes(weekdayOf(day) % DAYS_A_WEEK);
  return isDay && startTime.some(({ start, endl }) => second >= start && second < endl);
}
