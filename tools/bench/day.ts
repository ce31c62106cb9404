// The longest time in a day in which the server listens to nobody, and what it does then.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DAY, HOUR, MINUTE, SECOND } from '../../content/rules/time';
import { createWorld } from '../../server/create_world';
import { proto } from '../../server/game/protocol';
import { startRole } from '../../test/role';
import { follow, longestPause, type Pause } from './day/pauses';
import { settle } from './day/settlers';
import { tell } from './page/limit';

/** Roles of a world, and the milliseconds that it may stand still with them. */
const WORLDS = [
  [200, 20],
  [5000, 50],
];
const SHOWN = 12;

async function liveDay(roles: number, most: number): Promise<void> {
  const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
  await settle(dataDir, roles);
  const world = await createWorld({ dataDir });
  const { clock } = world;
  const guest = await startRole(world, 'guest');
  const tomorrow = clock.day() + 1;
  async function goOnTo(day: number, second: number): Promise<Pause> {
    clock.set(clock.midnight(day) + second * SECOND);
    const [pause] = await Promise.all([longestPause(), guest.ask(proto.System.MsgTickReq)]);
    return pause;
  }
  // whatever runs for the first time is slow
  for (let second = 0; second < DAY; second += HOUR) await goOnTo(tomorrow, second);
  await goOnTo(tomorrow, DAY - MINUTE);
  const pauses: (Pause & { time: string })[] = [];
  const whatRan = await follow(async () => {
    for (let second = 0; second < DAY; second += MINUTE) {
      const time = new Date(second * SECOND).toISOString().slice(11, 16);
      pauses.push({ ...(await goOnTo(tomorrow + 1, second)), time });
    }
  });
  pauses.sort((one, other) => other.length - one.length);
  const told = pauses.slice(0, SHOWN).map(pause => `${pause.time} ${pause.length.toFixed()} ms ${whatRan(pause)}`);
  tell(`a day of ${roles} roles: the longest pause, of ${most} ms`, pauses[0].length / most, 1, told.join('\n  '));
  guest.leave();
  world.close();
  await rm(dataDir, { recursive: true });
}

for (const [roles, most] of WORLDS) await liveDay(roles, most);
