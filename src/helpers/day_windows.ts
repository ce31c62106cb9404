import { HOURS, SETTING } from '../../content/names';
import { DAY, HOUR, MINUTE } from '../../content/rules/time';
import { Config } from '../tables/config';
import { setting } from '../tables/setting';
import { getCurDayAndSecond, getPreSeconds } from './time';

/** Part of a day, in seconds of the day; 86400 is its end. */
interface TimeWindow {
  start: number;
  endl: number;
}

const TOURNAMENT = [HOURS.seats, HOURS.rounds, HOURS.finals, HOURS.results, HOURS.draw];
const CHEERS = [HOURS.seats, HOURS.draw];
const HEGEMONY = [HOURS.matches, HOURS.challenges];
const NO_HEGEMONY = 3;

const clock = (second: number) =>
  [(second / HOUR) % 24, (second % HOUR) / MINUTE].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');

export function getOneLimiTime(second: number): string {
  return clock(second);
}

/** One text a window; the end of the day is written 24:00. */
export function getLimiTimeStr(windows: readonly TimeWindow[]): string[] {
  return windows.map(({ start, endl }) => `${clock(start)}-${endl === DAY ? '24:00' : clock(endl)}`);
}

export function getLimiTimeStrOnce(windows: readonly TimeWindow[]): string {
  return getLimiTimeStr(windows).join(', ');
}

/** The time of day as it is shown to the player. */
export function getDaySecendStr(second: number): string {
  return clock(second + setting(SETTING.hourShift, 0));
}

export function getTimeArrStr(windows: readonly (readonly [number, number])[]): string {
  return windows.map(([start, endl]) => formatTimeToStr({ start, endl })).join('、');
}

/** The window that is open or comes next today, else the first. */
export function getOpenTime(windows: readonly TimeWindow[]): TimeWindow {
  const now = getPreSeconds();
  return windows.find(({ endl }) => endl > now) ?? windows[0];
}

export function formatTimeToStr({ start, endl }: TimeWindow): string {
  return `${getDaySecendStr(start)}-${getDaySecendStr(endl)}`;
}

/** All hours of a daily event. */
export const hoursOf = (id: number): string => getLimiTimeStrOnce(Config('limitedtimeactive')?.[id]?.startTime ?? []);

export function getLimitActTimeTime(id: number): string {
  const windows = Config('limitedtimeactive')?.[id]?.startTime;
  return windows?.length ? formatTimeToStr(getOpenTime(windows)) : '';
}

/** When a row of `refreshlist` comes next, in seconds from the start of today: past the end of the day for tomorrow's. */
export function nextRefresh(row: number): number {
  const times = Config('refreshlist')?.[row]?.time ?? [];
  return times.find(time => time >= getPreSeconds()) ?? DAY + (times[0] ?? 0);
}

/** The part of today in which a daily event is open now. */
function openPart(id: number): TimeWindow | undefined {
  const event = Config('limitedtimeactive')?.[id];
  const { day, second } = getCurDayAndSecond();
  if (!event?.opendays?.includes(day)) return undefined;
  return event.startTime?.find(({ start, endl }) => start <= second && second < endl);
}

/** When the daily event closes that is open now, in seconds of the day; 0 when it is not open. */
export function getActOpenData(id: number): number {
  return openPart(id)?.endl ?? 0;
}

/** For how long a daily event has been open, in seconds; below 0 when it is not. */
export function getActOpenSeconds(id: number): number {
  const part = openPart(id);
  return part ? getCurDayAndSecond().second - part.start : -1;
}

/** What `boolTourNowTimeState` tells: before the day's tournament, and its stages. */
export const TOURNAMENT_PHASE = { none: 0, first: 1, second: 2, final: 3, over: 4, finalists: 5 } as const;

/** Place of the first open event in a list, from 1. */
const firstOpen = (events: readonly number[]) => events.findIndex(id => getActOpenData(id)) + 1;

export function boolTourNowTimeState(): { index: number } {
  return { index: firstOpen(TOURNAMENT) };
}

export function booTourCheerTimeState(): { index: number } {
  return { index: firstOpen(CHEERS) };
}

export function boolWangZheNowTimeState(): { index: number } {
  return { index: firstOpen(HEGEMONY) || NO_HEGEMONY };
}
