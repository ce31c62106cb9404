/*
 * Plays one tournament's guessing through the client: a guess is placed, the tournament is moved
 * on by command, and the ranks are read once the clock says 21:31. The commands handed to
 * useClient prepare the role and begin the tournament. After that, taps and commands must
 * alternate in this order, because the texts waited for depend on how far the tournament has come.
 */
import { expect, it } from 'vitest';
import { ITEM } from '../content/names';
import { lookFor, see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '简雍';
const stage = useWorld({ testers: [TESTER], seed: 1 });
const { page, problems, command } = useClient(stage, TESTER, [
  'setpass 130',
  `additem ${ITEM.guessTicket} 9`,
  'zerorefresh 7',
  'tournament',
]);

it('a guess is placed by hand, and ranks tell in the evening what came out', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('city_duel5_pop'));
  await tap(page, '2');
  await tap(page, '竞猜');
  await tap(page, '确定');
  await see(page, '已竞猜');

  // Two more on top of the one in the list above, so three in all before the guess for the final
  // is looked for.
  for (let stages = 0; stages < 2; stages++) await command('tournament');
  await tap(page, '决赛竞猜');
  await tap(page, '尚未选择');
  await see(page, '选择选手');
  await page.evaluate(() => kivra.ViewMgr.closeUI('city_duel6_pop'));
  await command('settime 21:31');
  await page.evaluate(() => kivra.ViewMgr.closeUI('city_duel5_pop'));
  await page.evaluate(() => kivra.ViewMgr.showUI('city_duel7_sys'));
  // the list opens where the player stands
  expect(await lookFor(page, '止步')).toBe(true);
  // a red envelope that falls just then would take the tap
  await page.waitForFunction(() => !kivra.ViewMgr.getUIByName('redbag_anim'));
  await tap(page, '决赛');
  await see(page, '冠军');
  expect(problems).toEqual([]);
});
