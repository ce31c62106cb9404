/*
 * Saves a picture of each view named on the command line to the folder named first, from a new
 * world with an empty data folder.
 */
import { createWorld } from './server/world/world';
import { launch, openPage } from './tools/browser';
import { buildPage, isStale } from './tools/build';
import { mkdtemp } from 'node:fs/promises';
const [out, ...views] = process.argv.slice(2);
if (isStale()) await buildPage();
const world = await createWorld({ dataDir: await mkdtemp('/tmp/gal-') });
const browser = await launch();
for (const view of views) {
  // A view that fails is logged, and the rest still get their turn.
  try {
    const { page, problems } = await openPage(browser, `${world.url}/?uid=a&kit=${view}`, {});
    await page.waitForFunction('globalThis.kivra?.ViewMgr?.getUIJsByName("kit_scene")?.isReady', null, { timeout: 60000 });
    // A network that does not fall quiet in time must not cost the picture.
    await page.waitForLoadState('networkidle').catch(() => {});
    await page.waitForTimeout(1500);
    await page.screenshot({ path: `${out}/${view}.png` });
    if (problems.length) console.log(view, problems.slice(0, 2).join(' | ').slice(0, 300));
    await page.close();
  } catch (e) { console.log(view, String(e).slice(0, 200)); }
}
await browser.close(); world.close(); process.exit(0);
