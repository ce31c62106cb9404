// An idle frame with the full main screen: the client's own script beside PixiJS's time for drawing it.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createWorld } from '../../server/world/world';
import { launch, openPage } from '../browser';
import { startPlaying } from '../player';
import { holdFrames, measure } from './page/frames';

const SECONDS = 120;
const FRAME_RATE = 60;
const SETTLE_MS = 8000;

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir });
const browser = await launch();
try {
  const { page } = await openPage(browser, 'about:blank');
  await page.addInitScript(holdFrames);
  await page.goto(`${world.url}/?uid=bench`);
  await startPlaying(page);
  // a role that has come far: all side buttons are there
  await page.evaluate(() => {
    Object.assign(kivra.NewStore.getData('roleInfo').roleData!, { lv: 100, openSerDay: 30 });
    kivra.NewStore.getData('PassLv').passLv = 900;
  });
  await page.waitForTimeout(SETTLE_MS);
  // what the march and its fights cost is measured by itself
  await page.evaluate(() => {
    const stage = kivra.SceneMgr.getCurScene()!;
    kivra.SkillMgr.stopSceneFight();
    stage._moveTime = undefined;
    stage.stopMove();
  });
  const session = await page.context().newCDPSession(page);
  const { frame, picture, pictures, top } = await measure(page, session, SECONDS, FRAME_RATE);
  console.log(`idle main screen: own script ${(frame / picture).toFixed(2)} of drawing (at most 0.50)`);
  console.log(`  ${frame.toFixed(3)} ms a frame; ${picture.toFixed(3)} ms a picture, of which there were ${pictures}`);
  console.log(`  most of it: ${top}`);
} finally {
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
