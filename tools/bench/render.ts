// The engine layer beside PixiJS alone, and whether trees that are gone leave anything behind.
import { fileURLToPath } from 'node:url';
import type { Page } from 'playwright-core';
import { build, type Rolldown } from 'vite';
import { launch, openPage } from '../browser';

const FRAMES = 1000;
const ROUNDS = 1000;

/**
 * These exist only in the page, where the bundle puts them on window. The declarations let the
 * functions passed to evaluate be type-checked here.
 */
declare const compareFrames: (frames: number) => Promise<{ total: number; own: number }>;
declare const churn: (rounds: number) => void;

async function bundle(entry: string): Promise<string> {
  // Nothing is written to disk. With one entry and no code splitting, the first output holds the
  // whole script, which can then be put into the page as a single tag.
  const result = (await build({
    configFile: false,
    logLevel: 'warn',
    build: { write: false, rolldownOptions: { input: entry, output: { codeSplitting: false } } },
  })) as Rolldown.RolldownOutput;
  return result.output[0].code;
}

async function heapSize(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  // Garbage is collected before the reading, so that usedSize, in bytes, tells what is still held
  // and not what merely awaits collection.
  for (let i = 0; i < 3; i++) await session.send('HeapProfiler.collectGarbage');
  return (await session.send('Runtime.getHeapUsage')).usedSize;
}

const browser = await launch();
try {
  const { page, problems } = await openPage(browser, 'about:blank');
  const content = await bundle(fileURLToPath(new URL('page/render.ts', import.meta.url)));
  await page.addScriptTag({ content, type: 'module' });

  // The function is sent to the page as text and cannot see this file's constants, so the count
  // goes along as an argument.
  const { own, total } = await page.evaluate(count => compareFrames(count), FRAMES);
  console.log(`frame of 1,000 nodes: engine layer ${own.toFixed(2)} of PixiJS alone (at most 0.50)`);
  console.log(`  with drawing: ${total.toFixed(2)}`);

  const sizes: number[] = [];
  // first caches fill, then the collection throws compiled code away: only the third time is like the one before
  for (let time = 0; time < 3; time++) {
    await page.evaluate(rounds => churn(rounds), ROUNDS);
    sizes.push(await heapSize(page));
  }
  // 10.2 MB after the third run against 10 MB after the second gives 1.020.
  const growth = sizes[2] / sizes[1];
  console.log(`heap after ${ROUNDS} trees of 200 nodes: ${growth.toFixed(3)} of before (1: no growth)`);
  // Checked after the figures are printed, so they can be read even when the run fails.
  if (problems.length) throw new Error(problems.join('\n'));
} finally {
  await browser.close();
}
