import { expect, test } from 'vitest';
import { SECOND } from '../../content/rules/time';
import { Clock } from './clock';
import type { Disk } from './disk/disk';
import { Servers } from './servers';

test('a server opens at ten in the morning in China, whenever and wherever the world was first started', () => {
  const clock = new Clock();
  const disk = { read: () => undefined, save: () => {} } as unknown as Disk;
  for (const hour of [2, 20]) {
    clock.set(Date.UTC(2030, 4, 1, hour));
    const [next] = new Servers(disk, clock).list('').filter(({ state }) => state > 0);
    expect(new Date(next.state * SECOND).toISOString()).toMatch(/T02:00:00/);
  }
});
