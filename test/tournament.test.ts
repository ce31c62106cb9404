/*
 * Takes one tester through a whole tournament in a page: a fight of his own, the later rounds
 * called up by command, and a replay. Each step builds on the state the last one left, so their
 * order matters.
 */
import { expect, it } from 'vitest';
import { see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '太史慈';
const stage = useWorld({ testers: [TESTER], seed: 1 });
const { page, problems, command } = useClient(stage, TESTER, ['setpass 130', 'zerorefresh 7', 'tournament']);

const isFighting = () => page.evaluate(() => !!kivra.SceneMgr.getCurScene()?._battleInfo);

it('shows a whole tournament to who stays and looks on', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('city_duel_sys', null, 0, { chooseNum: 1 }));
  await see(page, '1区比武大会·初赛');
  await tap(page, '挑战');
  // The fight must have begun before the loop looks for its end, or the loop could stop at once.
  await page.waitForFunction('kivra.SceneMgr.getCurScene()?._battleInfo');
  while (await isFighting()) await page.waitForTimeout(300);

  await see(page, '1区比武大会·初赛');
  for (const title of ['复赛', '复赛', '决赛']) {
    await command('tournament');
    await see(page, `1区比武大会·${title}`);
  }
  await command('settime 21:02');
  // Gives page code as text, so one search serves both to wait for a node and to click one.
  const seek = (test: string) => `kivra.ViewMgr.getUIByName('city_duel_sys').seek(({ name, active }) => ${test})`;
  await page.waitForFunction(seek('active && name.startsWith("ndLight16_")'));
  await page.evaluate(`${seek('name === "8_1"')}.emit('click')`);
  // the last battle was asked for only moments ago
  do {
    await tap(page, '回放');
    await page.waitForTimeout(500);
  } while (!(await isFighting()));
  expect(problems).toEqual([]);
});
