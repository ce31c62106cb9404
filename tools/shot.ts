import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import type { Browser, Page } from 'playwright-core';
import { createWorld } from '../server/create_world';
import { startRole } from '../test/role';
import { launch, openPage } from './browser';
import { buildPage, isStale } from './build';
import { readSheets, readViews } from './content/views';
import { listTexts, lookFor, signIn, tap } from './player';

// npm run shot -- VIEW STEP…      a view with sample data, or a sheet of the kit
// npm run shot -- game STEP…      a role in the game
// A step is a text to tap on, or =code for the page. Pictures between the steps are numbered.
const START_PAGE = 'login';
const GAME = 'game';
const ACCOUNT = '子龙';
/** What opens by itself and covers all else. */
const CELEBRATIONS = ['main_newfunc_pop', 'main_newbuild_pop', 'offline_sys'];
/** It also opens by itself, and by a tap. */
const OFFERS = 'adventure_sys';
const QUIET_FRAMES = 12;
/** Something that never ends would keep the picture away. */
const PATIENCE_MS = 30_000;

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    wait: { type: 'string', default: '500' },
    size: { type: 'string', default: '720x1280' },
    out: { type: 'string' },
    at: { type: 'string' },
  },
});
const [width, height] = values.size.split('x').map(Number);
const [name = START_PAGE, ...steps] = positionals;
const path = values.out ?? `shots/${name}.png`;
if (![START_PAGE, GAME, ...readViews().keys(), ...readSheets()].includes(name)) {
  console.error(`There is no view and no sheet "${name}".`);
  process.exit(1);
}

/** A world of its own, or the one that `npm run dev` shows at an address. */
async function openWorld(): Promise<{ url: string; close(): Promise<void> }> {
  if (values.at) return { url: values.at.replace(/\/$/, ''), close: async () => {} };
  if (isStale()) await buildPage();
  const dataDir = await mkdtemp(join(tmpdir(), 'shot-'));
  const world = await createWorld({ dataDir, testers: [ACCOUNT] });
  return {
    url: world.url,
    async close() {
      world.close();
      await rm(dataDir, { recursive: true });
    },
  };
}

/** Whether the page still waits for anything after its next frame. */
async function isWaiting(): Promise<boolean> {
  await new Promise(requestAnimationFrame);
  return SHOWLOADCIRCLE || !!loads.count || document.fonts.status === 'loading';
}

/** Waits until nothing has come for a while. Frames count as well: on a busy machine a single one may last as long. */
async function settle(page: Page): Promise<void> {
  const end = Date.now() + PATIENCE_MS;
  let since = Date.now();
  for (let frames = 0; frames < QUIET_FRAMES || Date.now() - since < Number(values.wait); frames++) {
    if (Date.now() > end) return;
    if (!(await page.evaluate(isWaiting))) continue;
    since = Date.now();
    frames = 0;
  }
}

/** Views that do not open from now on. */
function refuse(names: readonly string[]): void {
  const { ViewMgr } = kivra;
  const showUI = Object.getPrototypeOf(ViewMgr).showUI as (name: string, ...manner: unknown[]) => void;
  Object.assign(ViewMgr, {
    showUI: (name: string, ...manner: unknown[]) => names.includes(name) || showUI.call(ViewMgr, name, ...manner),
  });
}

async function take(page: Page, step: string): Promise<void> {
  if (name === GAME) await page.evaluate(refuse, step.startsWith('=') ? [...CELEBRATIONS, OFFERS] : CELEBRATIONS);
  if (step.startsWith('=')) await page.evaluate(step.slice(1));
  else if (await lookFor(page, step)) await tap(page, step);
  else throw `"${step}" is not to be seen, but: ${(await page.evaluate(listTexts)).join(' | ')}`;
}

/** Goes to where the steps begin. */
async function arrive(page: Page): Promise<void> {
  if (name === GAME) {
    await page.waitForFunction('globalThis.kivra?.ViewMgr');
    await page.evaluate(refuse, [...CELEBRATIONS, OFFERS]);
    await signIn(page);
  } else if (name === START_PAGE) await page.waitForFunction('globalThis.kivra?.Game');
  else await page.waitForFunction('globalThis.kivra?.ViewMgr?.getUIJsByName("kit_scene")?.isReady');
}

async function shoot(browser: Browser, url: string): Promise<void> {
  if (name === GAME) await startRole({ url }, ACCOUNT).then(role => role.leave());
  // the development page opens the view with sample data, or shows that sheet of the kit
  const query = [START_PAGE, GAME].includes(name) ? '' : `&kit=${name}`;
  const address = `${url}/?uid=${encodeURIComponent(ACCOUNT)}${query}`;
  const settings = { CloseAgreement: name === GAME };
  const { page, problems } = await openPage(browser, address, settings, undefined, { width, height });
  const save = async (file: string) => {
    await settle(page);
    await page.screenshot({ path: file });
    console.log(file);
  };
  let pictures = 0;
  try {
    await arrive(page);
    for (const [place, step] of steps.entries()) {
      if (place && !step.startsWith('=')) await save(path.replace(/(?=\.\w+$)/, `-${++pictures}`));
      await take(page, step);
    }
  } catch (error) {
    // the picture may tell why
    problems.unshift(String(error));
  }
  await save(path);
  for (const problem of problems) console.error(problem);
  if (problems.length) process.exitCode = 1;
}

const [world, browser] = await Promise.all([openWorld(), launch()]);
try {
  await shoot(browser, world.url);
} finally {
  await browser.close();
  await world.close();
}
