/*
 * Checks that requests for one prefab, at the same time or later, share a single run of its
 * loader.
 */
import { expect, it, vi } from 'vitest';
import type { Prefab } from '../engine';
import { addPrefabs, findPrefab } from './prefabs';

it('fetches a view once for all who ask meanwhile, and serves them in turn', async () => {
  vi.stubGlobal('RES_SERVER', '');
  const view = {} as Prefab;
  const load = vi.fn(async () => ({ default: view }));
  addPrefabs({ './city_tea_pop.prefab.tsx': load });
  const served: number[] = [];
  const ask = async (who: number) => {
    expect(await findPrefab('city_tea_pop')).toBe(view);
    served.push(who);
  };
  // The first ask notes its promise before it waits, so the other two join it.
  await Promise.all([1, 2, 3].map(ask));
  await ask(4);
  expect([served, load.mock.calls.length]).toEqual([[1, 2, 3, 4], 1]);
});
