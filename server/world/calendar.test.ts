/*
 * Checks which season of an activity counts at a given moment, for each kind of schedule. The
 * schedules are registered once, under numbers that follow their order in the object, and each row
 * of the table finds its own by the same order. A row sets a clock, asks `activity` and compares
 * the start and end, both midnights in China.
 */
import { expect, test } from 'vitest';
import { dateOf, festivalOn, monthOf, weekdayOf } from '../../content/rules/days';
import { activity, season } from './calendar';
import { Clock } from './clock';
import type { Schedule } from './schedule';

const isMonthEnd = (day: number) => dateOf(day) >= 25;
const isQuiet = (day: number) => !isMonthEnd(day) && !festivalOn(day);

/** The server opened on the third of the month. */
const schedules = {
  'Monday to Saturday': { every: 'week', to: 6, claimDays: 1 },
  'from Friday on': { every: 'week', from: 5 },
  'each weekday anew, but not at the end of the month': {
    every: 'day',
    isDay: day => weekdayOf(day) <= 4 && !isMonthEnd(day),
  },
  'Monday to Wednesday, while nothing greater is on': { every: 'week', to: 3, isDay: isQuiet },
  'the 8th to the 12th, between festivals': { every: 'month', from: 8, to: 12, isDay: day => !festivalOn(day) },
  'the end of each third month': { every: 'month', from: 25, isDay: day => monthOf(day) % 3 === 2 },
  festivals: { every: 'festival', claimDays: 1 },
  'days 5 to 8 of a server': { every: 'opening', from: 5, to: 8, claimDays: 1 },
  "a role's first week": { every: 'once', to: 7 },
} satisfies Record<string, Schedule & { claimDays?: number }>;
// Numbers start at 1, and the test below computes them the same way; both rest on the order of the
// keys.
for (const [index, schedule] of Object.values(schedules).entries()) season({ actId: index + 1, ...schedule });

/** Times of China. */
const at = (text: string) => Date.parse(`${text}+08:00`);
const OPENED = at('2027-02-03T10:00');

// The end is the midnight after the last day: Monday to Saturday, 1 to 6 March, ends on the 7th.
// With a day for claims that season still counts on the 7th at 23:59, though its end does not
// move. Where nothing runs, the next season is given, as on Tuesday 2 March for Friday the 5th.
// Days that `isDay` rules out shorten a season: of the week from 24 May only the Monday is left,
// since the 25th is a month's end.
test.each<[keyof typeof schedules, now: string, from: string, to: string]>([
  ['Monday to Saturday', '2027-03-01T00:00', '2027-03-01', '2027-03-07'],
  ['Monday to Saturday', '2027-03-07T23:59', '2027-03-01', '2027-03-07'],
  ['from Friday on', '2027-03-02T12:00', '2027-03-05', '2027-03-08'],
  ['each weekday anew, but not at the end of the month', '2027-03-24T23:59', '2027-03-24', '2027-03-25'],
  ['each weekday anew, but not at the end of the month', '2027-03-25T00:00', '2027-04-01', '2027-04-02'],
  ['Monday to Wednesday, while nothing greater is on', '2027-05-24T12:00', '2027-05-24', '2027-05-25'],
  ['Monday to Wednesday, while nothing greater is on', '2027-05-25T00:00', '2027-06-01', '2027-06-03'],
  ['the 8th to the 12th, between festivals', '2027-02-01T00:00', '2027-02-09', '2027-02-13'],
  ['the 8th to the 12th, between festivals', '2027-06-08T00:00', '2027-07-08', '2027-07-13'],
  ['the end of each third month', '2027-03-01T00:00', '2027-05-25', '2027-06-01'],
  ['the end of each third month', '2027-12-31T00:00', '2028-02-25', '2028-03-01'],
  ['festivals', '2027-02-09T12:00', '2027-02-02', '2027-02-09'],
  ['festivals', '2027-02-10T00:00', '2027-02-17', '2027-02-24'],
  ['days 5 to 8 of a server', '2027-02-03T12:00', '2027-02-07', '2027-02-11'],
  ['days 5 to 8 of a server', '2027-04-01T00:00', '2027-02-07', '2027-02-11'],
  ["a role's first week", '2027-02-09T00:00', '2027-02-05', '2027-02-12'],
])('%s: on %s the season from %s to %s counts', (name, now, from, to) => {
  const clock = new Clock();
  clock.set(at(now));
  // Keeps nothing: whatever is opened is made anew, so no row depends on the one before.
  const disk = { open: <T>(_file: string, make: () => T) => make() };
  // 0 on the day of opening, while schedules count from 1: day 5 of a server opened on 3 February
  // is the 7th.
  const servers = { age: () => clock.day() - clock.day(OPENED) };
  const actId = Object.keys(schedules).indexOf(name) + 1;
  // Created in the evening, yet the first week runs from that day's midnight: 5 February up to the
  // 12th.
  const role = { serverId: 1, created: at('2027-02-05T20:00') / 1000 };
  const { openTimeS, openTimeE } = activity({ clock, disk, servers }, actId, role)!;
  expect([openTimeS, openTimeE].map(time => time! * 1000)).toEqual([from, to].map(day => at(`${day}T00:00`)));
});
