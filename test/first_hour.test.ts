import { expect, it } from 'vitest';
import guides from '../content/tables/main/guide.json';
import { followGuide, startPlaying, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const ACCOUNT = 'xushu';
const stage = useWorld({ testers: [ACCOUNT] });
const { page, problems, command } = useClient(stage, ACCOUNT);

const [LEVELS, RECRUITING, JOINING, CITY, WEARING] = [
  [20, 21, 22, 23],
  [30, 31, 32],
  [33, 34, 35, 36],
  [40, 41, 42, 43],
  [50, 51, 52],
];
const GUIDES = Object.keys(guides).map(Number);
/** Ends a guide that only says a word. */
const ANYWHERE = { x: 560, y: 720 };

let last = 0;

/** What the player does is what the guides want, in their order. They ask again for a tap that came too early. */
async function follow(steps: readonly number[]): Promise<void> {
  for (const step of steps) {
    let done = last;
    while (done === last) done = await followGuide(page);
    expect(done).toBe(step);
    last = done;
  }
}

it('leads a new player through the first hour, step by step', async () => {
  globalThis.OpenGuide = true;
  await startPlaying(page, true);
  await follow([10]);
  await tap(page, '跳过');
  await page.waitForFunction('kivra.NewStore.getData("PassLv").passLv > 0');
  await follow(LEVELS);
  await command('setpass 2');
  await follow(RECRUITING);
  // who left in the middle is led anew, to the gear that waits and not to recruit again
  await page.evaluate('kivra.GuideMgr.resetGuide({ guideid: 3 })');
  await follow(WEARING);
  await follow(JOINING);
  await command('setrolelv 5');
  await command('setpass 40');
  await follow(CITY);
  const waiting = () => page.evaluate(ids => ids.filter(id => !kivra.GuideMgr.isGuideFinish(id)), GUIDES);
  while ((await waiting()).length) {
    await page.mouse.click(ANYWHERE.x, ANYWHERE.y);
    await page.waitForTimeout(100);
  }
  expect(problems).toEqual([]);
});
