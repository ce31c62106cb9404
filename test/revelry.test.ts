/*
 * Plays two pages of an event in a client without a screen: cards and a daily payment on the
 * first, a board game with dice on the second. Counters on the page prove each step, such as 6
 * turns becoming 5 and 5 dice becoming 4.
 */
import { beforeAll, expect, it } from 'vitest';
import { BUTTON } from '../content/names';
import { see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '刘备';
const stage = useWorld({ testers: [TESTER], seed: 5 });
beforeAll(() => stage.world.clock.set(Date.parse('2027-10-08T12:00+08:00')));
const { page, problems } = useClient(stage, TESTER, ['setpass 90', 'activity 10184 3']);

/**
 * Places to click, for what is not found by its text.
 */
const [CARD, PAY] = [
  { x: 96, y: 745 },
  { x: 602, y: 598 },
];

it('at the revelry a card is turned and a day is paid; then dice lead the hero over the board', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('monthend_base_sys', null, 0, { btnId: BUTTON.revelry }));
  await tap(page, '开始翻牌');
  await see(page, '剩余次数：6');
  await page.mouse.click(CARD.x, CARD.y);
  await see(page, '剩余次数：5');

  await tap(page, '超值连充');
  await see(page, '(0/1)');
  await page.mouse.click(PAY.x, PAY.y);
  // The reward can be fetched once the payment has been counted, so this wait has to come before
  // the tap.
  await see(page, '(1/1)');
  await tap(page, '领取');

  await page.evaluate(() => {
    kivra.ViewMgr.closeUI('monthend_base_sys');
    kivra.ViewMgr.showUI('monthmid_base_sys', null, 0, { btnId: BUTTON.monthMiddle, page: BUTTON.boardGame });
  });
  await see(page, '骨骰：5');
  await tap(page, '投一次');
  await see(page, '骨骰：4');
  await see(page, '获得奖励');
  expect(problems).toEqual([]);
});
