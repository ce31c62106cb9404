import { EventEmitter } from 'node:events';
import type { Server } from 'node:http';
import { relative } from 'node:path';
import { createServer, createServerModuleRunner } from 'vite';
import type { World } from '../server/create_world';
import { buildParts } from './build';
import { buildContent, isStale } from './content';

/** The page comes from the project's folder, and so would what the world remembers of accounts. */
const SECRET = ['**/.data/**', '**/.git/**', '.env', '.env.*'];
/** What the world is made of. */
const OF_WORLD = /^(server|content)\/(?!made\/).*(?<!\.test\.ts)$/;
/** Many files may change at once. */
const REST_MS = 50;

// npm run dev: the page from its sources, and a world that begins anew with each change of the server's
await buildParts();
/** Stays when the world's own server goes, so that the page goes on hearing of changes. */
const doorbell = new EventEmitter() as Server;
const vite = await createServer({ server: { middlewareMode: true, ws: { server: doorbell }, fs: { deny: SECRET } } });
const runner = createServerModuleRunner(vite.environments.ssr, { hmr: false });

const main = (): Promise<typeof import('../server/main')> => runner.import('/server/main.ts');

async function open(): Promise<World> {
  const { openWorld } = await main();
  return openWorld(async server => {
    server.on('upgrade', (...link) => doorbell.emit('upgrade', ...link));
    return vite.middlewares;
  });
}

let world: World | undefined = await open();
(await main()).live(() => world);

async function begin(): Promise<void> {
  world?.close();
  world = undefined;
  try {
    if (isStale()) await buildContent();
    runner.clearCache();
    world = await open();
    console.log('The world goes on with what has changed');
  } catch (error) {
    console.error(error);
  }
}

let beginning: Promise<void> = Promise.resolve();
let rest: NodeJS.Timeout | undefined;
vite.watcher.on('all', (_event, path) => {
  if (!OF_WORLD.test(relative(vite.config.root, path).replaceAll('\\', '/'))) return;
  clearTimeout(rest);
  rest = setTimeout(() => {
    beginning = beginning.then(begin);
  }, REST_MS);
});
