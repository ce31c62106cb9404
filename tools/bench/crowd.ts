// What the server takes of a processor while a whole server plays at once, and how long the players wait for answers.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { createWorld } from '../../server/create_world';
import { startRole } from '../../test/role';
import { tell } from './page/limit';

const PLAYERS = 200;
const PLAY = fileURLToPath(new URL('./crowd/play.ts', import.meta.url));
const MOST_TIME = 0.5;
/** Milliseconds that nobody notices. */
const UNNOTICED = 200;

const names = Array.from({ length: PLAYERS }, (_, index) => `p${index}`);
const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir, testers: names });

/** Seconds of the processor since this process began. */
function spent(): number {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1e6;
}

try {
  for (const [index, name] of names.entries()) {
    const role = await startRole(world, name);
    for (const line of [`setpass ${40 + index}`, 'setrolelv 60', 'roledata gold 50000']) await role.command(line);
    role.leave();
  }
  // players have a processor of their own
  const players = fork(PLAY, [world.url, ...names]);
  await once(players, 'message');
  const [before, begin] = [spent(), performance.now()];
  const [waits] = (await once(players, 'message')) as [number[]];
  const share = (spent() - before) / ((performance.now() - begin) / 1000);
  waits.sort((one, other) => one - other);
  const within = (part: number) => waits[Math.floor(part * waits.length)];
  const more = `${waits.length} answers, half of them within ${within(0.5).toFixed(1)} ms`;
  tell(`${PLAYERS} players at once: the server's time, of a processor`, share, MOST_TIME, more);
  tell(`99 of 100 answers: of ${UNNOTICED} ms`, within(0.99) / UNNOTICED, 1);
} finally {
  world.close();
  await rm(dataDir, { recursive: true });
}
