/*
 * Checks on a bare fake player how deeds become finished tasks and experience, and how the terms
 * begin anew when a month ends in the middle of a week.
 */
import { expect, test } from 'vitest';
import { ACTIVITY } from '../../../../content/names';
import { DAY, SECOND } from '../../../../content/rules/time';
import { fakePlayer } from '../../../../test/fake_player';
import { season } from '../../../world/calendar';
import { Clock } from '../../../world/clock';
import type { Realm } from '../../../world/realm';
import { deed } from '../../deeds';
import { campaign } from '../../main/progress';
import { finishTasks, progressOf, tasksOf } from './progress';

season({ actId: ACTIVITY.nobility, every: 'month' });

test('who has done all others of a day has done the last one, too; half a week counts for its own month', () => {
  const clock = new Clock();
  // the Monday on which the month ends
  clock.set(Date.parse('2030-09-30T12:00+08:00'));
  const realm = { clock, disk: { open: (_file: string, make: () => object) => make() }, servers: { age: () => 40 } };
  const player = fakePlayer(realm as unknown as Partial<Realm>);
  campaign(player.role).passLv = 200;

  deed(player, 'dungeon', 6);
  deed(player, 'arena', 9);
  deed(player, 'donation', 3);
  deed(player, 'recruitment', 6);
  expect(finishTasks(player)).toBe(true);
  // Three tasks of the day at 20 each. The arrests then finish a fourth and, through it, the one
  // that waits for all others: 100.
  expect(progressOf(player).exp).toBe(60);
  deed(player, 'arrest', 2);
  finishTasks(player);
  // `finishTasks` repeats itself until nothing new is done, so a second call finds nothing.
  expect(finishTasks(player)).toBe(false);
  expect(progressOf(player).exp).toBe(100);

  clock.set(clock.now() + DAY * SECOND);
  deed(player, 'recruitment');
  expect(finishTasks(player)).toBe(false);
  expect(progressOf(player).exp).toBe(0);
  const done = tasksOf(player).flatMap(({ deed: kind, done }) => (kind === 'recruitment' ? done : []));
  // Six recruitments of Monday belong to the old month. Counted from Monday, this would be 7.
  expect(done).toEqual([1]);
});
