// What opening a large view costs, and whether views that are gone leave anything behind.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { CDPSession, Page } from 'playwright-core';
import { createWorld } from '../../server/world/world';
import type { Node } from '../../src/engine';
import { launch, openPage } from '../browser';

const KIT = 'kit_scene';
const DIALOG = 'common_alert6_pop';
const ROUNDS = 500;
const OPENINGS = 10;
/** Unused pictures are gone after that, for certain. */
const SWEPT_MS = 8000;
const PAUSE_MS = 300;

/** What is alive in the page. */
function census(page: Page): Promise<string> {
  // Gives an empty string when the kit view is not there.
  return page.evaluate(() => kivra.ViewMgr.getUIJsByName('kit_scene')?.census() ?? '');
}

function openAndClose(page: Page, rounds: number): Promise<void> {
  return page.evaluate(
    async ([name, count]) => {
      for (let i = 0; i < count; i++) {
        // Waits until the view reports that it is open, so that closing does not overtake opening.
        // The frame awaited after closing keeps the rounds from running together.
        await new Promise<void>(opened => kivra.ViewMgr.showUI(name, () => opened()));
        kivra.ViewMgr.closeUI(name);
        await new Promise(requestAnimationFrame);
      }
    },
    [DIALOG, rounds] as const,
  );
}

/** Milliseconds of script so far. */
async function scriptTime(session: CDPSession): Promise<number> {
  const { metrics } = await session.send('Performance.getMetrics');
  // The browser counts this in seconds and adds it up, so callers subtract two readings.
  return 1000 * (metrics.find(({ name }) => name === 'ScriptDuration')?.value ?? 0);
}

/** Milliseconds of script that one opening and closing takes beyond what runs anyway. */
async function costOf(page: Page, name: string): Promise<number> {
  const toggle = async (isOpen: boolean) => {
    // The `void` keeps the result of showUI or closeUI from being handed back, so evaluate neither
    // waits for it nor has to carry it out of the page.
    await page.evaluate(([view, open]) => void (open ? kivra.ViewMgr.showUI(view) : kivra.ViewMgr.closeUI(view)), [
      name,
      isOpen,
    ] as const);
    await page.waitForTimeout(PAUSE_MS);
  };
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  // The view is already open when this is called; closing it first makes each round below a real
  // opening followed by a closing.
  await toggle(false);
  const start = await scriptTime(session);
  // 2 * 300 * 10 is 6000 ms, as long as the pauses of the 20 toggles below, so idle script is
  // measured over the same span.
  await page.waitForTimeout(2 * PAUSE_MS * OPENINGS);
  const idle = (await scriptTime(session)) - start;
  for (let i = 0; i < OPENINGS; i++) {
    await toggle(true);
    await toggle(false);
  }
  // Idle time is taken off twice: once for the idle stretch itself, once for what ran during the
  // toggles. With 40 ms idle and 340 ms in the loop, 380 - 80 leaves 300, or 30 ms a round.
  return ((await scriptTime(session)) - start - 2 * idle) / OPENINGS;
}

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir });
const browser = await launch();
try {
  const { page } = await openPage(browser, `${world.url}/?kit`);
  await page.waitForFunction(name => globalThis.kivra?.ViewMgr?.getUIByName(name), KIT);
  // One round beforehand puts what the first opening leaves behind into the earlier census, which
  // is then compared with the one after 500 more.
  await openAndClose(page, 1);
  await page.waitForTimeout(SWEPT_MS);
  const before = await census(page);
  await openAndClose(page, ROUNDS);
  // The same wait as before the first census, so both are taken after unused pictures have been
  // swept.
  await page.waitForTimeout(SWEPT_MS);
  console.log(`after ${ROUNDS} openings: ${await census(page)}\n  before: ${before}`);
  // Counted before costOf runs, which leaves the view closed. The sum starts at 1 for the node
  // itself, so a node with two leaves counts 3.
  const nodes = await page.evaluate(name => {
    const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);
    return count(kivra.ViewMgr.getUIByName(name) as Node);
  }, KIT);
  console.log(
    `a view of ${nodes} nodes opens and closes in ${(await costOf(page, KIT)).toFixed(1)} ms of script (at most 33)`,
  );
} finally {
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
