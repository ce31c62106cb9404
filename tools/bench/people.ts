// A rank list on a crowded server, beside copying what it is told from: it must look at everybody and copy nobody.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { loadFeatures } from '../../server/game/features';
import { power } from '../../server/game/heroes/team';
import { Clock } from '../../server/world/clock';
import { Disk } from '../../server/world/disk/disk';
import { carryOut } from '../../server/world/disk/unit';
import { People } from '../../server/world/people/people';
import { ranking } from '../../server/world/people/ranking';
import { Roles } from '../../server/world/roles';
import { Servers } from '../../server/world/servers';
import { tell } from './page/limit';

const ROLES = 5000;
const SERVER = 24;
const ROUNDS = 40;
const LIMIT = 0.06;

await loadFeatures();
const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const disk = new Disk(dataDir);
const clock = new Clock(disk);
const roles = new Roles(disk, clock);
const people = new People(roles, new Servers(disk, clock), clock, disk);

/**
 * The work must be synchronous, for the clock is read as soon as carryOut returns. What carryOut
 * does around the work is included.
 */
function time(work: () => void): number {
  const begin = performance.now();
  carryOut(work, () => {});
  return performance.now() - begin;
}

const create = (index: number) =>
  roles.create({ account: `${index}`, serverId: SERVER, name: `${index}`, job: 1 + (index % 4), sex: 1 });
// The time is dropped here; the call serves to make the roles inside carryOut.
time(() => {
  for (let index = 0; index < ROLES; index++) power(create(index));
});
const all = roles.on(SERVER);
const rank = () => ranking(people.on(SERVER), 10, ({ lv }) => lv);
/**
 * A deep copy of all 5000 roles is the yardstick that the rank list is held against.
 */
const copy = () => structuredClone(all);
// everybody is looked at for the first time
time(rank);

/**
 * Each round times both jobs one after the other, so they meet similar conditions. The first 20 of
 * the 40 rounds only warm up.
 */
const rounds = Array.from({ length: ROUNDS }, () => ({ own: time(rank), copied: time(copy) })).slice(ROUNDS / 2);
/**
 * Sorts the given array in place, so callers pass a fresh one. Of 20 values it takes the one at
 * index 10, the upper of the two in the middle.
 */
const middle = (values: number[]) => values.sort((one, other) => one - other)[values.length >> 1];
const own = middle(rounds.map(round => round.own));
/**
 * The ratio is taken within each round before the middle is chosen, so a slow round affects both
 * of its parts.
 */
const ratio = middle(rounds.map(round => round.own / round.copied));
tell(`a rank list of ${ROLES} roles, of copying them`, ratio, LIMIT, `${own.toFixed(1)} ms`);
disk.close();
await rm(dataDir, { recursive: true });
