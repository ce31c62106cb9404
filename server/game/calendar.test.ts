import { expect, test } from 'vitest';
import { Clock } from '../world/clock';
import { activities } from './calendar';

const LEVEL_RACE = 10154;
const WEEKEND_WHEEL = 10164;
const MONTH_CARDS = 10145;

/** Times of China. */
const at = (text: string) => Date.parse(`${text}+08:00`);

test.each([
  // Monday to Saturday, and Sunday to claim
  [LEVEL_RACE, '2024-02-26T00:00', '2024-02-26', '2024-03-03'],
  [LEVEL_RACE, '2024-03-03T23:59', '2024-02-26', '2024-03-03'],
  [LEVEL_RACE, '2024-03-04T00:00', '2024-03-04', '2024-03-10'],
  // not begun yet
  [WEEKEND_WHEEL, '2024-02-27T12:00', '2024-03-01', '2024-03-04'],
  // months of any length
  [MONTH_CARDS, '2024-02-29T23:59', '2024-02-01', '2024-03-01'],
  [MONTH_CARDS, '2024-12-31T12:00', '2024-12-01', '2025-01-01'],
])('activity %i on %s runs from %s to %s', (id, now, from, to) => {
  const clock = new Clock();
  clock.set(at(now));
  const row = activities(clock).find(({ actId }) => actId === id);
  expect([row?.openTimeS, row?.openTimeE].map(time => Number(time) * 1000)).toEqual(
    [from, to].map(day => at(`${day}T00:00`)),
  );
});
