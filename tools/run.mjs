// Runs a task of package.json. Plain Node, so that it works before anything is installed.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';

const BENCHES = 'tools/bench';
const BIOME = 'node_modules/@biomejs/biome/bin/biome';
const VITEST = 'node_modules/vitest/vitest.mjs';
const INSTALLED = 'node_modules/.package-lock.json';
/** Who only plays does not wait for what tests and checks need: that is half of it. */
const PLAYS = ['start', 'build'];

const [task, ...args] = process.argv.slice(2);
// pictures are drawn on as many threads as there are processors
process.env.UV_THREADPOOL_SIZE ??= String(availableParallelism());

const tasks = {
  build: () => script('tools/build.ts'),

  async start() {
    tasks.build();
    await import('tsx');
    const { live, openWorld } = await import('../server/main.ts');
    const world = await openWorld();
    live(() => world);
  },

  async dev() {
    // the role of `npm run shot`
    process.env.TESTERS ??= '子龙';
    await import('tsx');
    await import('./dev.ts');
  },

  check() {
    script('tools/content.ts');
    script('tools/check.ts');
    node(BIOME, 'check');
  },

  test() {
    // who names a test wants to know of that one, and soon
    if (args.every(arg => arg.startsWith('-'))) {
      script('tools/chromium.ts');
      tasks.build();
      tasks.check();
    }
    node(VITEST, 'run', ...args);
  },

  shot: () => script('tools/shot.ts', ...args),

  tables() {
    script('tools/tables/make.ts');
    tasks.check();
  },

  road() {
    script('tools/content.ts');
    script('tools/road/road.ts', ...args);
  },

  live() {
    script('tools/content.ts');
    script('tools/road/diligent.ts', ...args);
  },

  bench() {
    script('tools/chromium.ts');
    script('tools/build.ts', 'maps');
    const [name = ''] = args;
    const files = readdirSync(BENCHES).filter(file => file.endsWith('.ts') && file.startsWith(name));
    const results = files.map(file => run('--import', 'tsx', `${BENCHES}/${file}`));
    results.forEach(finish);
  },
};

process.chdir(dirname(dirname(fileURLToPath(import.meta.url))));
if (!Object.hasOwn(tasks, task)) {
  console.error(`Tasks: ${Object.keys(tasks).join(', ')}`);
  process.exit(1);
}
if (!isInstalled()) {
  console.log('Installing what the game is built with');
  // a game that runs here keeps what it has
  const install = existsSync(INSTALLED) ? 'npm install --no-save' : 'npm ci';
  const parts = PLAYS.includes(task) && !existsSync(VITEST) ? '--omit=dev' : '--include=dev';
  finish(spawnSync(`${install} ${parts}`, { shell: true, stdio: 'inherit' }));
}
await tasks[task]();

/** Whether all that the task needs is there in its version. Optional packages are for some machines only. */
function isInstalled() {
  const installed = existsSync(INSTALLED) ? packagesIn(INSTALLED) : {};
  return Object.entries(packagesIn('package-lock.json')).every(([path, { version, optional, dev, devOptional }]) => {
    const isNeeded = path && !optional && !(PLAYS.includes(task) && (dev || devOptional));
    return !isNeeded || installed[path]?.version === version;
  });
}

function packagesIn(lock) {
  return JSON.parse(readFileSync(lock, 'utf8')).packages;
}

function script(file, ...parameters) {
  node('--import', 'tsx', file, ...parameters);
}

function node(...parameters) {
  finish(run(...parameters));
}

function run(...parameters) {
  return spawnSync(process.execPath, parameters, { stdio: 'inherit' });
}

/** A failed step ends the task. */
function finish({ status, error }) {
  if (error) throw error;
  if (status !== 0) process.exit(status ?? 1);
}
