/*
 * Fights one floor of the endless trial in the client's page, from the line-up through the victory
 * and back to the screen, which then counts floor 1 instead of 0.
 */
import { expect, it } from 'vitest';
import { strengthen } from '../server/game/heroes/strength';
import { see, signIn, tap } from '../tools/player';
import { MIGHT } from './might';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '黄忠';
const stage = useWorld({ testers: [TESTER] });
const { page, problems } = useClient(stage, TESTER, ['activity 10192 3', 'activity 10193 3', 'setpass 170']);

// The test waits for the window of a victory, so the heroes need a strength that wins; after a
// defeat that wait would run out.
strengthen(() => MIGHT);

it('begins with the line-up; a victory leads back to the next floor', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('endless_trial_sys'));
  await see(page, '第0层');
  await tap(page, '出战');
  await tap(page, '确定');
  await page.waitForFunction(() => kivra.ViewMgr.isUIShow('result_win_sys'));
  await page.evaluate(() => kivra.ViewMgr.closeUI('result_win_sys'));
  await see(page, '第1层');
  await see(page, '继续挑战');
  expect(problems).toEqual([]);
});
