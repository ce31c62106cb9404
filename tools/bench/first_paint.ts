// What the browser has to fetch before the login screen shows.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createWorld } from '../../server/world/world';
import { launch, openPage } from '../browser';

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir });
const browser = await launch();
try {
  const { page } = await openPage(browser, world.url);
  // The string is evaluated inside the page again and again until it turns truthy. The optional
  // chaining lets it be asked before `kivra` or its `Game` exists.
  await page.waitForFunction('globalThis.kivra?.Game?._loginJs');
  const files = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(entry => {
      const { name, encodedBodySize } = entry as PerformanceResourceTiming;
      return { name, size: encodedBodySize };
    }),
  );
  // Adds up bytes as they came over the line, before unpacking, and rounds only the total: three
  // files of 500 bytes are 1500 / 1024, told as 1 KB, where rounding each would give 0.
  const sum = (ending: RegExp) => {
    const found = files.filter(({ name }) => ending.test(name));
    return Math.round(found.reduce((total, { size }) => total + size, 0) / 1024);
  };
  console.log(`login screen: ${sum(/\.js$/)} KB of compressed script (at most 300)`);
  console.log(`  pictures ${sum(/\.png$/)} KB, fonts ${sum(/\.woff2$/)} KB, styles ${sum(/\.css$/)} KB`);
} finally {
  // Runs also where the wait above fails, so no browser or folder stays behind.
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
