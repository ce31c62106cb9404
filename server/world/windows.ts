import { type Clock, DAY, SECOND } from './clock';
import { table } from './tables';

/** 1970 began on a Thursday. */
const FIRST_WEEKDAY = 4;

/** Whether a daily event is going on: a row of `limitedtimeactive`. */
export function isHour(row: number, clock: Clock): boolean {
  const { opendays = [], startTime = [] } = table('limitedtimeactive')[row];
  const day = clock.day();
  const second = ((clock.now() - clock.midnight(day)) % DAY) / SECOND;
  const isDay = opendays.includes((day + FIRST_WEEKDAY) % 7);
  return isDay && startTime.some(({ start, endl }) => second >= start && second < endl);
}
