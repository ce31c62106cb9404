/*
 * Runs `Servers` on a disk that keeps nothing, so each one starts a new world, and moves the clock
 * by hand to see which servers are listed. A `state` above 0 is read as the second of opening, any
 * other as open.
 */
import { expect, test } from 'vitest';
import { DAY, SECOND } from '../../content/rules/time';
import { Clock } from './clock';
import type { Disk } from './disk/disk';
import { Servers } from './servers';

const disk = { read: () => undefined, save: () => {} } as unknown as Disk;

test('a server opens at ten in the morning in China, whenever and wherever the world was first started', () => {
  const clock = new Clock();
  // In China these are 10:00 and 4:00 of the next day; the expected 02:00 UTC is ten in the
  // morning there.
  for (const hour of [2, 20]) {
    clock.set(Date.UTC(2030, 4, 1, hour));
    const [next] = new Servers(disk, clock).list('').filter(({ state }) => state > 0);
    expect(new Date(next.state * SECOND).toISOString()).toMatch(/T02:00:00/);
  }
});

test('whoever comes finds one new server, and no other is called so, however old the world is', () => {
  const clock = new Clock();
  const servers = new Servers(disk, clock);
  const names = new Set<string>();
  for (let day = 0; day < 1000; day += 3) {
    const open = servers.list('').filter(({ state }) => state <= 0);
    // Exactly one open server has state -3, and it is the last in the list.
    expect(open.filter(({ state }) => state === -3)).toEqual([open.at(-1)]);
    expect(servers.age(open.at(-1)!.id)).toBeLessThanOrEqual(5);
    names.add(servers.newest);
    clock.set(clock.now() + 3 * DAY * SECOND);
  }
  expect(new Set(servers.list('').map(({ name }) => name)).size).toBe(servers.list('').length);
  expect(names.size).toBeGreaterThan(190);
});
