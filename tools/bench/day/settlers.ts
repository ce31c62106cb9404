import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { createWorld } from '../../../server/create_world';
import { live } from '../../../test/life';

/** Whole lives take their time: everybody else has lived as one of these. */
const LIVES = 5;
const DAYS = 7;
const FIRST_ID = 200_000;

const read = (path: string) => JSON.parse(readFileSync(path, 'utf8'));

/** Fills an empty folder with a world in which so many roles have been played, all on one server. */
export async function settle(dataDir: string, count: number): Promise<void> {
  const names = Array.from({ length: LIVES }, (_, index) => `p${index}`);
  const world = await createWorld({ dataDir, testers: names });
  for (const name of names) await live(world, name, DAYS);
  world.close();

  const folder = join(dataDir, 'roles');
  mkdirSync(folder, { recursive: true });
  const lives = readdirSync(folder).map(file => read(join(folder, file)));
  const others = Array.from({ length: count - lives.length }, (_, index) => FIRST_ID + index);
  for (const roleId of others) {
    const name = `p${roleId}`;
    const role = { ...lives[roleId % lives.length], roleId, name, account: name };
    writeFileSync(join(folder, `${roleId}.json`), JSON.stringify(role));
  }
  const arena = join(dataDir, `race/${lives[0].serverId}.json`);
  const { places } = read(arena);
  writeFileSync(arena, JSON.stringify({ places: [...places, ...others] }));
}
