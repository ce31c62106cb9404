import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { Disk } from '../../../world/disk/disk';
import type { Where } from '../../diary';
import { forgetLegion, partOfLegion } from './posts';

test('what features keep of a legion goes with it', () => {
  const dir = mkdtempSync(join(tmpdir(), 'legions-'));
  const disk = new Disk(dir);
  const server = { realm: { disk }, serverId: 1 } as unknown as Where;
  const bannerOf = partOfLegion('banners', () => ({ colour: 'white' }));
  for (const id of [101, 102]) bannerOf(server, id).colour = 'red';
  forgetLegion(server, 101);
  expect([101, 102].map(id => bannerOf(server, id).colour)).toEqual(['white', 'red']);
  disk.close();
  rmSync(dir, { recursive: true });
});
