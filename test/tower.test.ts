/*
 * Challenges a tower with a line-up that it refuses, changes the line-up, wins, and looks whether
 * the same tower shows the progress.
 */
import { beforeAll, expect, it } from 'vitest';
import { HERO } from '../content/names';
import { strengthen } from '../server/game/heroes/strength';
import { see, signIn, tap } from '../tools/player';
import { MIGHT } from './might';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '姜维';
const stage = useWorld({ testers: [TESTER] });
// Stands after useWorld, whose own hook makes the world; the fixed Saturday noon keeps the day of
// the run out of it.
beforeAll(() => stage.world.clock.set(Date.parse('2030-01-05T12:00+08:00')));
const { page, problems } = useClient(stage, TESTER, ['setpass 170', `addcard ${HERO.zhaoYun}`]);

strengthen(() => MIGHT);

it('refuses heroes of other jobs; a victory leads back to the same tower', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('mostrank_rank_sys'));
  await tap(page, '猛将');
  await see(page, '已通关0层');
  await tap(page, '挑战');
  await see(page, '除主将外，仅限猛将上阵');

  await page.evaluate(() => {
    const [{ uid }] = kivra.DataMgr.getDataInst('Card').getCardData(true);
    kivra.Net.request(Proto_MAP.Card.MsgReplaceCardReq, { uid, pos: 3 });
  });
  // Nothing above waits for the answer to the request, so it gets time before the next challenge.
  await page.waitForTimeout(3000);
  await tap(page, '挑战');
  await page.waitForFunction(() => kivra.ViewMgr.isUIShow('result_win_sys'));
  // Only the result is closed: the tower must show again unaided, its count now 1.
  await page.evaluate(() => kivra.ViewMgr.closeUI('result_win_sys'));
  await see(page, '已通关1层');
  await see(page, '除主将外，仅限猛将上阵');
  expect(problems).toEqual([]);
});
