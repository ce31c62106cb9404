// What the server takes of a processor while a whole server plays at once, and how long the players wait for answers:
// among themselves, and while strangers flood the world.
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
const [PLAY, FLOOD] = ['play', 'flood'].map(name => fileURLToPath(new URL(`./crowd/${name}.ts`, import.meta.url)));
const MOST_TIME = 0.5;
/** Milliseconds that nobody notices. */
const UNNOTICED = 200;
/** So much longer players may wait while strangers flood the world: as long as ever, if it could be measured exactly. */
const MOST_WORSE = 3;

const names = Array.from({ length: PLAYERS }, (_, index) => `p${index}`);
const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir, testers: names });

/** Seconds of the processor since this process began. */
function spent(): number {
  const { user, system } = process.cpuUsage();
  return (user + system) / 1e6;
}

/** All play for a while, on a processor of their own. */
async function play(): Promise<{ share: number; more: string; within(part: number): number }> {
  const players = fork(PLAY, [world.url, ...names]);
  await once(players, 'message');
  const [before, begin] = [spent(), performance.now()];
  const [waits] = (await once(players, 'message')) as [number[]];
  const share = (spent() - before) / ((performance.now() - begin) / 1000);
  waits.sort((one, other) => one - other);
  const within = (part: number) => waits[Math.floor(part * (waits.length - 1))];
  const [half, all] = [0.5, 1].map(part => within(part).toFixed(1));
  return { share, within, more: `${waits.length} answers, half of them within ${half} ms, all within ${all} ms` };
}

try {
  for (const [index, name] of names.entries()) {
    const role = await startRole(world, name);
    for (const line of [`setpass ${40 + index}`, 'setrolelv 60', 'roledata gold 50000']) await role.command(line);
    role.leave();
  }
  const { share, more, within } = await play();
  tell(`${PLAYERS} players at once: the server's time, of a processor`, share, MOST_TIME, more);
  const usual = within(0.99);
  tell(`99 of 100 answers: of ${UNNOTICED} ms`, usual / UNNOTICED, 1);

  const strangers = fork(FLOOD, [world.url]);
  const flooded = await play();
  strangers.kill();
  const worse = flooded.within(0.99) / Math.max(UNNOTICED, usual);
  tell('the same while strangers flood the world: of what it was before', worse, MOST_WORSE, flooded.more);
} finally {
  world.close();
  await rm(dataDir, { recursive: true });
}
