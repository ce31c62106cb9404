import { beforeAll, expect, test } from 'vitest';
import { activities } from '../../world/calendar';
import { Clock } from '../../world/clock';
import { loadFeatures } from '../features';

beforeAll(loadFeatures);

/** Whatever comes and goes, by what it asks for. */
const EVENTS = {
  yuan: [10042, 10043, 10183, 10188, 10140, 10147, 10165, 10168, 10047, 10169, 10161, 10149, 10162, 10171, 10172],
  gold: [10157, 10164, 10170, 10167, 10179, 10180, 10185, 10191, 10163, 10173],
  rush: [10154, 10155, 10156],
};
/** The fewest and the most on a day. */
const BOUNDS = { yuan: [2, 4], gold: [1, 3], rush: [0, 1] } as const;
const DAYS = 4 * 365;

test('in four years no day is without an event, and none has too many', () => {
  const clock = new Clock();
  const opened = clock.day(Date.parse('2027-01-01T10:00+08:00'));
  const disk = { open: <T>(_file: string, make: () => T) => make() };
  const servers = { age: () => clock.day() - opened };
  const wrong: string[] = [];
  const rushes: number[] = [];
  for (let day = opened; day < opened + DAYS; day++) {
    clock.set(clock.midnight(day));
    const now = clock.seconds();
    const running = activities({ clock, disk, servers }, { serverId: 1 })
      .filter(({ openTimeS, openTimeE }) => openTimeS <= now && now < openTimeE)
      .map(({ actId }) => actId);
    for (const [kind, [fewest, most]] of Object.entries(BOUNDS)) {
      const on = running.filter(actId => EVENTS[kind as keyof typeof EVENTS].includes(actId));
      if (on.length < fewest || on.length > most) wrong.push(`${new Date(clock.now()).toISOString()} ${kind}: ${on}`);
      if (kind === 'rush') rushes.push(...on);
    }
  }
  expect(wrong).toEqual([]);
  expect(rushes).toEqual([10154, 10155, 10156].flatMap(actId => Array(4).fill(actId)));
});
