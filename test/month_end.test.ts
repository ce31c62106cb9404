/*
 * Plays two events of the month in a client without a screen, on one role that test commands have
 * brought to stage 90. The clock decides what is open, so it is set before the client starts and
 * moved on by command. The second test takes over the page as the first one leaves it.
 */
import { beforeAll, expect, it } from 'vitest';
import { ACTIVITY, BUTTON } from '../content/names';
import { see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '陈宫';
const stage = useWorld({ testers: [TESTER], seed: 7 });
// Registered ahead of the `beforeAll` inside `useClient`: with hooks run in order, the role's past
// is played on this date already.
beforeAll(() => stage.world.clock.set(Date.parse('2030-01-17T18:05+08:00')));
const { page, problems, command } = useClient(stage, TESTER, ['setpass 90', `activity ${ACTIVITY.sevenLamps} 7`]);

const tries = () => page.evaluate(() => kivra.NewStore.getData('CrossBoss').count);
const open = (view: 'monthmid_base_sys' | 'monthend_base_sys', data: { btnId: number; page: number }) =>
  page.evaluate(([name, openData]) => kivra.ViewMgr.showUI(name, null, 0, openData), [view, data] as const);

it('a tyrant is fought at his hours, and the page is there again after the battle', async () => {
  await signIn(page);
  await open('monthmid_base_sys', { btnId: BUTTON.monthMiddle, page: BUTTON.tyrants });
  await see(page, '第一阵 华雄');
  await tap(page, '挑战');
  await page.waitForFunction(() => kivra.ViewMgr.isUIShow('battle_scene_sys'));
  await page.waitForFunction(() => kivra.ViewMgr.isUIShow('result_win_sys'));
  await page.evaluate(() => kivra.ViewMgr.closeUI('result_win_sys'));
  // Nothing here opens the page a second time; closing the result has to bring it back.
  await page.waitForFunction(() => kivra.ViewMgr.isUIShow('monthmid_base_sys'));
  expect(await tries()).toBe(2);

  await command('settime 19:30');
  await page.waitForTimeout(1500);
  await tap(page, '挑战');
  await see(page, '当前无法挑战首领');
  expect(problems).toEqual([]);
});

it('a lamp is lit for yuan, the next one a day later', async () => {
  // The first test ends with this view still open.
  await page.evaluate(() => kivra.ViewMgr.closeUI('monthmid_base_sys'));
  await open('monthend_base_sys', { btnId: BUTTON.monthEnd, page: BUTTON.sevenLamps });
  await see(page, '第1盏灯奖励');
  await tap(page, '¥12');
  await see(page, '今夜灯油已尽，请主公明日再来续灯');
  expect(problems).toEqual([]);
});
