import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll } from 'vitest';
import { createWorld, type World, type WorldOptions } from '../server/create_world';
import { type Role, startRole } from './role';

export interface Stage {
  world: World;
  /** Where it remembers. */
  dataDir: string;
  /** A new role in the game, or the one of that name again. */
  startRole(name: string): Promise<Role>;
  /** Ends the world and starts it anew on the same port, with all it remembers. */
  restart(whileDown?: () => Promise<unknown>): Promise<void>;
}

/** A fresh local world for the tests of one file. */
export function useWorld(options: WorldOptions = {}): Stage {
  const dataDir = mkdtempSync(join(tmpdir(), 'world-'));
  const stage = {
    dataDir,
    startRole: name => startRole(stage.world, name),
    async restart(whileDown) {
      const port = Number(new URL(stage.world.url).port);
      stage.world.close();
      await whileDown?.();
      stage.world = await createWorld({ ...options, dataDir, port });
    },
  } as Stage;
  beforeAll(async () => {
    stage.world = await createWorld({ ...options, dataDir });
  });
  afterAll(() => {
    stage.world.close();
    rmSync(dataDir, { recursive: true });
  });
  return stage;
}
