import { expect, test } from 'vitest';
import { activities, season } from './calendar';
import { Clock } from './clock';

const [LEVEL_RACE, WEEKEND_WHEEL, MONTH_CARDS] = [1, 2, 3];
season({ actId: LEVEL_RACE, every: 'week', to: 6, claimDays: 1 });
season({ actId: WEEKEND_WHEEL, every: 'week', from: 5 });
season({ actId: MONTH_CARDS, every: 'month' });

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
  const disk = { open: <T>(_file: string, make: () => T) => make() };
  const row = activities({ clock, disk }).find(({ actId }) => actId === id);
  expect([row?.openTimeS, row?.openTimeE].map(time => Number(time) * 1000)).toEqual(
    [from, to].map(day => at(`${day}T00:00`)),
  );
});
