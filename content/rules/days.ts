import { DAY, SECOND } from './time';
/** Days are numbered from the first of 1970 on, as everybody's clock shows them in China. */
export const DAYS_A_WEEK = 7;
/** Day 0 was a Thursday. */
const DAYS_AFTER_MONDAY = 3;

/** 1 for Monday, 7 for Sunday. */
export const weekdayOf = (day: number): number => 1 + ((day + DAYS_AFTER_MONDAY) % DAYS_A_WEEK);

/** The day on which the week of that day began. */
export const mondayOf = (day: number): number => day + 1 - weekdayOf(day);

/** From 1 to 31. */
export const dateOf = (day: number): number => new Date(day * DAY * SECOND).getUTCDate();

/** From 1 to 12. */
export const monthOf = (day: number): number => 1 + new Date(day * DAY * SECOND).getUTCMonth();

/** From the 25th on, when much else rests. */
export const isMonthEnd = (day: number): boolean => dateOf(day) >= 25;

/** The days of offers that take turns in a week. */
export const isWeekend = (day: number): boolean => weekdayOf(day) >= 5;

export interface Festival {
  name: string;
  /** Its events look as it does: from 1 to 5. */
  look: number;
  /** While the others celebrate, this one remembers the dead. */
  isQuiet?: boolean;
  /** The first and the last day of its events. */
  first: number;
  last: number;
}

const FESTIVALS = [
  { name: '岁除', look: 5 },
  { name: '上元', look: 1 },
  { name: '清明', look: 2, isQuiet: true },
  { name: '端午', look: 3 },
  { name: '中秋', look: 4 },
];
/** Most of them follow the moon: month and date of each, year by year. */
const DATES: Record<number, string> = {
  2026: '2-16 3-3 4-5 6-19 9-25',
  2027: '2-5 2-20 4-5 6-9 9-15',
  2028: '1-25 2-9 4-4 5-28 10-3',
  2029: '2-12 2-27 4-4 6-16 9-22',
  2030: '2-2 2-17 4-5 6-5 9-12',
  2031: '1-22 2-6 4-5 6-24 10-1',
  2032: '2-10 2-25 4-4 6-12 9-19',
  2033: '1-30 2-14 4-4 6-1 9-8',
  2034: '2-18 3-5 4-5 6-20 9-27',
  2035: '2-7 2-22 4-5 6-10 9-16',
  2036: '1-27 2-11 4-4 5-30 10-4',
  2037: '2-14 3-1 4-4 6-18 9-24',
  2038: '2-3 2-18 4-5 6-7 9-13',
  2039: '1-23 2-7 4-5 5-27 10-2',
  2040: '2-11 2-26 4-4 6-14 9-20',
};
/** Its events begin so many days before it, and end as many days after it. */
const AROUND = 3;

const festivals = Object.entries(DATES).flatMap(([year, dates]) =>
  dates.split(' ').map((date, index): Festival => {
    const day = Date.parse(`${year}-${date} UTC`) / (DAY * SECOND);
    return { ...FESTIVALS[index], first: day - AROUND, last: day + AROUND };
  }),
);

/** The festival whose events are on. */
export const festivalOn = (day: number): Festival | undefined =>
  festivals.find(({ first, last }) => first <= day && day <= last);
