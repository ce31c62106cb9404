/*
 * Plays the official ranks and the treasury behind them in a client without a screen: a reward is
 * fetched, ten treasures are drawn, and one is used and raised. The commands in `PAST` run in
 * their order before the client signs in and provide the items needed.
 */
import { expect, it } from 'vitest';
import { ITEM } from '../content/names';
import { see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '满宠';
const PAST = [
  'setpass 90',
  'recharge 130',
  `additem ${ITEM.royalOrder} 21`,
  `additem ${ITEM.palaceLamp} 1`,
  'zerorefresh 5',
  'activity 10180 3',
];
const stage = useWorld({ testers: [TESTER], seed: 1 });
const { page, problems } = useClient(stage, TESTER, PAST);

it('official ranks lead to the treasury, whose treasures are raised and used', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('government_sys'));
  await see(page, '离线累积30小时');
  await tap(page, '领取');
  // Waits until the store marks a reward with status 2 before the page is left.
  await page.waitForFunction('kivra.NewStore.getData("OfficialRank").awdStatus.some(({ status }) => status === 2)');
  await tap(page, '御宝');
  await tap(page, '抽十次');
  await see(page, '获得奖励');
  await page.evaluate(() => kivra.ViewMgr.closeUI('common_get_sys'));

  await tap(page, '图鉴');
  await tap(page, '长信宫灯');
  await see(page, '100/100');
  await tap(page, '使用');
  await tap(page, '确定');
  // Using the treasure spends its full charge, from 100/100 down to 0/100.
  await see(page, '0/100');
  await tap(page, '升级');
  await see(page, '下一级');
  await tap(page, '升级');
  await see(page, '0/120');
  expect(problems).toEqual([]);
});
