import { expect, test } from 'vitest';
import { CURRENCY } from '../../content/names';
import { DAY, SECOND } from '../../content/rules/time';
import { fakePlayer } from '../../test/fake_player';
import { Clock } from '../world/clock';
import type { Disk } from '../world/disk/disk';
import { lifeOf } from '../world/people/lives';
import { MadeUp } from '../world/people/made_up';
import { deed, doneBy } from './deeds';
import { trade } from './goods/trade';

test('what was done can be asked for since a day, and of days long gone only the sum is kept', () => {
  const clock = new Clock();
  const player = fakePlayer({ clock });
  const { role } = player;
  const first = clock.day();
  for (let day = 0; day < 100; day++) {
    deed(player, 'recruitment', 2);
    if (day === 98) trade(player, { take: [{ id: CURRENCY.gold, count: 30 }] });
    clock.set(clock.now() + DAY * SECOND);
  }
  expect([0, first + 90, first + 99, first + 100].map(since => doneBy(role, 'recruitment', since))).toEqual([
    ...[200, 20, 2, 0],
  ]);
  expect([doneBy(role, 'spent'), doneBy(role, 'spent', first + 99)]).toEqual([30, 0]);
  expect(Object.keys(role.parts.earlierDeeds).length).toBeLessThan(70);
});

test("the world's people do the same by the clock: they spend 50 to 600 gold a day", () => {
  const clock = new Clock();
  const begin = clock.startOf();
  const spentIn = (number: number, days: number) => {
    const who = new MadeUp(1, number, lifeOf(number, 30 + days)!, begin + days * DAY, {
      clock,
      disk: {} as Disk,
    });
    return who.done('spent', clock.day());
  };
  const [most, least] = [spentIn(1, 10), spentIn(200, 10)];
  expect([most, least]).toEqual([expect.closeTo(5700, -3), expect.closeTo(450, -2)]);
  expect(spentIn(1, 5)).toBe(Math.floor(most / 2));
});
