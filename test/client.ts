import { setTimeout as sleep } from 'node:timers/promises';
import { WebSocket } from 'ws';
import type { World } from '../server/create_world';
import { engine, type Node, scene } from '../src/engine';

const STEP = 0.1;
const PATIENCE_MS = 60_000;

/** Starts the whole client without a screen against a local world. Its clock only moves when a test moves it. */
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

/** Steps the client, while real answers come in, until the condition holds. Gives the seconds that took the client. */
export async function until(condition: () => unknown, step = STEP): Promise<number> {
  const end = Date.now() + PATIENCE_MS;
  const begin = engine.time;
  while (!condition()) {
    if (Date.now() > end) throw new Error(`still not true: ${condition}`);
    engine.step(step);
    await sleep(1);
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
