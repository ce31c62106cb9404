import { setTimeout as sleep } from 'node:timers/promises';
import { vi } from 'vitest';
import { WebSocket } from 'ws';
import type { World } from '../server/create_world';
import { engine, type Node, scene } from '../src/engine';
import './still_time';

const STEP = 0.1;
/** Seconds that a test really waits. */
const PATIENCE = 60;

// where nobody sees the pictures, only their sizes are sent: drawing them takes a busy machine minutes
vi.mock('../server/content/art', async () => ({ picture: (await import('./blank')).blank }));

/** What takes the machine's time and not the game's, which stands still meanwhile: files, and the code of views. */
const loading = new Set<Promise<unknown>>();

function load<Result>(coming: Promise<Result>): Promise<Result> {
  loading.add(coming);
  const end = () => loading.delete(coming);
  coming.then(end, end);
  return coming;
}

vi.mock('../src/core/prefabs', async importOriginal => {
  const prefabs = await importOriginal<typeof import('../src/core/prefabs')>();
  return { ...prefabs, findPrefab: (name: string) => load(prefabs.findPrefab(name)) };
});
const { fetch } = globalThis;
globalThis.fetch = (...request) => load(fetch(...request));

/** Starts the whole client without a screen against a local world. Time passes for both when a test lets it pass. */
export async function startClient(world: World, beforeFirstFrame?: () => void, path = '/'): Promise<Node> {
  Object.assign(globalThis, { WebSocket, location: new URL(path, world.url) });
  await import('../public/config.js' as string);
  // a test that is led through the game says so
  globalThis.OpenGuide = false;
  await import('../src/global');
  await import('../src/view/prefabs');
  const { loadStartScene } = await import('../src/app/start');
  scene.setSize(720, 1280);
  const node = await new Promise<Node>((resolve, reject) => {
    loadStartScene((error, root) => (root ? resolve(root) : reject(error)));
  });
  scene.addChild(node);
  beforeFirstFrame?.();
  await until(() => kivra.Game._protoFinish);
  return node;
}

/** Lives through a frame: its time passes for the world, too. */
export function step(seconds: number): void {
  vi.advanceTimersByTime(seconds * 1000);
  engine.step(seconds);
}

/** Steps the client, while real answers come in, until the condition holds. Gives the seconds that took the client. */
export async function until(condition: () => unknown, frame = STEP): Promise<number> {
  const end = process.uptime() + PATIENCE;
  const begin = engine.time;
  while (!condition()) {
    if (process.uptime() > end) throw new Error(`still not true: ${condition}`);
    step(frame);
    await sleep(1);
    await Promise.allSettled(loading);
  }
  return engine.time - begin;
}

/** Lets the client live through some seconds of its own time. */
export async function pass(seconds: number): Promise<void> {
  const end = engine.time + seconds;
  await until(() => engine.time >= end - STEP / 2);
}

/** From the login screen to the server's answer: in the game, or where a new role is made. */
export async function signIn(): Promise<void> {
  await until(() => kivra.LoginMgr.selectServer);
  await pass(1);
  kivra.ViewMgr.closeUI('login_GongG_pop');
  kivra.Game._loginJs.didClickCloseBtn();
  await until(() => !FirstLogin);
}
