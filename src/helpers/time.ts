import { DAY, HOUR, MINUTE, WEEK } from '../../content/rules/time';
import { lang } from '../tables/lang_cn';

/** A length of time in parts. Parts below 10 are texts with a leading zero where two digits are asked for. */
export interface Duration {
  D: number;
  H: number | string;
  M: number | string;
  S: number | string;
}

/** A moment in parts, in the device's time zone. */
interface DateParts {
  Y: number;
  Mo: number | string;
  D: number | string;
  H: number | string;
  Mi: number | string;
  S: number | string;
}

/** Players live in China, wherever the device thinks it is: UTC+8. */
const CHINA_OFFSET = 8 * HOUR;
/** The least number with 13 digits: smaller ones are seconds. */
const MILLISECONDS = 1e12;

const two = (value: number): string => String(value).padStart(2, '0');
const part = (value: number, twoDigits: boolean) => (twoDigits && value < 10 ? two(value) : value);
/** Options that are no truth values count as yes. */
const asked = (option: unknown) => typeof option !== 'boolean' || option;

// ---- now

export function getCurTimestamp(): number {
  return Date.now();
}

export function getCurTime(): number {
  return Date.now() / 1000;
}

/** Server time in whole seconds; the device's own until the server has told. */
export function getServTime(): number {
  return Math.floor(kivra.TimeMgr.getServTimes() || getCurTime());
}

export function getCurDate(): Date {
  return new Date(getServTime() * 1000);
}

/** Second of the day in China. */
export function getPreSeconds(): number {
  return (getServTime() + CHINA_OFFSET) % DAY;
}

/** Weekday (0 Sunday) and second of the day in China. */
export function getCurDayAndSecond(): { day: number; second: number } {
  const date = new Date((getServTime() + CHINA_OFFSET) * 1000);
  return { day: date.getUTCDay(), second: getPreSeconds() };
}

/** The timestamp of a second of today. */
export function curSecondToTimestamp(second: number): number {
  return getServTime() - getCurDayAndSecond().second + second;
}

// ---- until then

/** Seconds until a timestamp, 0 when it has passed or there is none. */
export function getCountDownByTimeStamp(timestamp = 0): number {
  return Math.max(0, timestamp - getServTime());
}

export function isTimeStampEffective(timestamp?: number): boolean {
  return getCountDownByTimeStamp(timestamp) > 0;
}

/** Milliseconds from a timestamp that may be in seconds. */
export function change13Timestamp(timestamp: number): number {
  const whole = Math.floor(Math.abs(timestamp));
  return whole < MILLISECONDS ? whole * 1000 : whole;
}

/** The day of a second, as the calendar counts them. */
export const dayOf = (second: number): number => Math.floor((second + CHINA_OFFSET) / DAY);

export function getDaysDiffAtDateStr(from: string, to: string): number {
  return (Date.parse(to) - Date.parse(from)) / (DAY * 1000);
}

export function getDaysDiffAtTimeStamp(from: number, to: number): number {
  const day = (timestamp: number) => {
    const { Y, Mo, D } = getDateByTimeStamp(timestamp);
    return `${Y}-${Mo}-${D}`;
  };
  return getDaysDiffAtDateStr(day(from), day(to));
}

// ---- lengths of time in words

/** A length of time in parts. Nothing for 0 seconds or less. */
export function transformSecondToData(seconds: number, twoDigits = true, foldDays = false): Duration | undefined {
  if (!(seconds > 0)) return undefined;
  const hours = Math.floor(seconds / HOUR);
  return {
    D: foldDays ? 0 : Math.floor(hours / 24),
    H: part(foldDays ? hours : hours % 24, twoDigits),
    M: part(Math.floor((seconds % HOUR) / MINUTE), twoDigits),
    S: part(Math.floor(seconds % MINUTE), twoDigits),
  };
}

/** "2天03:04:05", without what is 0 in front. */
export function getTimeDownStrAtSecond(seconds: number, twoDigits = true, foldDays = false): string {
  const time = transformSecondToData(seconds, twoDigits, foldDays);
  if (!time) return '00:00';
  const days = time.D ? `${time.D}${lang.Day}` : '';
  const hours = time.D || Number(time.H) ? `${time.H}:` : '';
  return `${days}${hours}${time.M}:${time.S}`;
}

export function getTimeDownStrAtTimeStamp(timestamp: number, twoDigits = true): string {
  return getTimeDownStrAtSecond(getCountDownByTimeStamp(timestamp), twoDigits);
}

/** What is left of less than a day, always with its hours: 00:01:24. */
export function getClockAtTimeStamp(timestamp = 0): string {
  const { H, M, S } = transformSecondToData(getCountDownByTimeStamp(timestamp)) ?? { H: '00', M: '00', S: '00' };
  return `${H}:${M}:${S}`;
}

/** A length of time in words: parts that are 0 are left out, seconds never. */
export function getTimeToChinese(seconds: number, twoDigits = true, noSeconds = false, shortUnits = false): string {
  const time = transformSecondToData(seconds, twoDigits);
  if (!time) return `0${lang.Second}`;
  return (
    (time.D ? `${time.D}${lang.Day}` : '') +
    (Number(time.H) ? time.H + (shortUnits ? lang.HOUR : lang.TimeHour) : '') +
    (Number(time.M) ? time.M + (shortUnits ? lang.Minute : lang.MINUTE) : '') +
    (noSeconds ? '' : time.S + lang.Second)
  );
}

export function getTimeDownToChinese(timestamp: number, twoDigits = true): string {
  return getTimeToChinese(getCountDownByTimeStamp(timestamp), twoDigits);
}

/** A length of time in words, without any part that is 0. */
export function getSecondTByTimeString(seconds: number, withSeconds: unknown = true): string {
  const time = transformSecondToData(seconds);
  if (!time) return '';
  const parts: [number | string, string][] = [
    [time.D, lang.Day],
    [time.H, lang.TimeHour],
    [time.M, lang.MINUTE],
  ];
  if (asked(withSeconds)) parts.push([time.S, lang.Second]);
  return parts.map(([value, unit]) => (Number(value) ? value + unit : '')).join('');
}

/** "25:01:01", or minutes and seconds only. */
export function getStringBySecond(seconds: number, minutesOnly = false): string | false {
  const time = transformSecondToData(seconds, true, true);
  if (!time) return false;
  return minutesOnly ? `${time.M}:${time.S}` : `${time.H}:${time.M}:${time.S}`;
}

/** How long somebody has been away. */
export function setOffStr(lastSeen: number, label?: { string: string }): string | undefined {
  const text = lastSeen ? offlineText(getServTime() - lastSeen) : lang.OnLine;
  if (!label) return text;
  label.string = text;
  return undefined;
}

function offlineText(seconds: number): string {
  if (seconds >= WEEK) return `${lang.OffLine}${lang.Big}7${lang.Day}`;
  if (seconds >= DAY) return `${lang.OffLine}${Math.floor(seconds / DAY)}${lang.Day}`;
  if (seconds >= HOUR) return `${lang.OffLine}${Math.floor(seconds / HOUR)}${lang.HOUR}`;
  return `${lang.OffLine}${Math.max(1, Math.floor(seconds / MINUTE))}${lang.Minute}`;
}

// ---- dates

export function getDateByTimeStamp(timestamp: number, twoDigits = true): DateParts {
  const date = new Date(change13Timestamp(timestamp));
  return {
    Y: date.getFullYear(),
    Mo: part(date.getMonth() + 1, twoDigits),
    D: part(date.getDate(), twoDigits),
    H: part(date.getHours(), twoDigits),
    Mi: part(date.getMinutes(), twoDigits),
    S: part(date.getSeconds(), twoDigits),
  };
}

export function getDateByTimeString(
  timestamp: number,
  withTime: unknown = true,
  withSeconds: unknown = true,
  withYear: unknown = true,
  withMonth: unknown = true,
  withDay: unknown = true,
): string {
  const date = getDateByTimeStamp(timestamp);
  return [
    asked(withYear) && date.Y + lang.YEARS,
    asked(withMonth) && date.Mo + lang.MONTH,
    asked(withDay) && date.D + lang.DateDay,
    asked(withTime) && `${date.H}:${date.Mi}`,
    asked(withTime) && asked(withSeconds) && `:${date.S}`,
  ]
    .filter(Boolean)
    .join('');
}
