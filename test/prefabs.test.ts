/*
 * Opens each prefab but the start scene in a running client, lets one step pass, destroys it, and
 * fails when anything was written to the console as a warning or an error meanwhile.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { prefabNames } from '../src/core/prefabs';
import { engine, type Node, scene } from '../src/engine';
import '../src/view/prefabs';
import { startClient } from './client';
import { useWorld } from './world';

const START_SCENE = 'game';
const stage = useWorld();

beforeAll(async () => {
  await startClient(stage.world);
  // views ask for what belongs to who is playing
  globalThis.RoleId = 1;
});

it.each(prefabNames().filter(name => name !== START_SCENE))('%s opens with all its pictures and goes', async name => {
  const complaints = [vi.spyOn(console, 'warn'), vi.spyOn(console, 'error')];
  const node = await new Promise<Node>((resolve, reject) => {
    kivra.ResMgr.loadPref(name, (error, root) => (root ? resolve(root) : reject(error)));
  });
  expect(node.getComponent(name)).toBeTruthy();
  scene.addChild(node);
  engine.step(0.1);
  node.destroy();
  // One more step, so that complaints which come only after the destruction are counted too.
  engine.step(0.1);
  for (const complaint of complaints) expect(complaint).not.toHaveBeenCalled();
});
