/*
 * Converts between seconds and days, hours or minutes by plain factors; nothing is rounded, so
 * secToDay and secToHour can return fractions.
 */
import { DAY, HOUR, MINUTE } from '../../content/rules/time';

export const dayToSec = (days: number): number => days * DAY;
export const secToDay = (seconds: number): number => seconds / DAY;
export const secToHour = (seconds: number): number => seconds / HOUR;
export const hourToSec = (hours: number): number => hours * HOUR;
export const minToSec = (minutes: number): number => minutes * MINUTE;
