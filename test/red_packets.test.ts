/*
 * Follows the red packets through one evening by setting the world's clock: none at the start, one
 * to grab from 18:00, the next round at 21:00 run empty by 21:54, and nothing left at 22:00. The
 * steps build on each other, so their order matters.
 */
import { expect, it } from 'vitest';
import { HOUR, SECOND } from '../content/rules/time';
import { see, startPlaying, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const stage = useWorld({ seed: 1 });
const { page, problems } = useClient(stage, 'caocao');

const findBag = () =>
  kivra.Game.node.seek(node => !!node.getComponent('common_redbag_unit'))?.children.find(({ active }) => active);

it('a bag on the main screen leads to packets; whoever is too late sees that they are empty', async () => {
  const { clock } = stage.world;
  // All later times are offsets from this midnight in milliseconds, and `HOUR * SECOND` is one
  // hour of them.
  const today = clock.midnight(clock.day());
  await startPlaying(page);
  expect(await page.evaluate(() => !!kivra.NewStore.getData('RedPacket').list?.length)).toBe(false);
  clock.set(today + 18 * HOUR * SECOND);
  await page.waitForFunction(findBag);
  await page.evaluate(() => kivra.ViewMgr.showUI('common_redpack_sys'));
  await see(page, '抢');
  const chooseLegion = () => {
    const { tabs } = kivra.ViewMgr.getUIJsByName('common_redpack_sys')!;
    tabs.choose(1);
    return tabs.index;
  };
  // The role has joined no legion, so the choice of the second tab is refused and the index stays
  // 0.
  expect(await page.evaluate(chooseLegion)).toBe(0);
  await tap(page, '抢');
  await see(page, '(6s)');
  await see(page, '已抢到');

  clock.set(today + 21 * HOUR * SECOND);
  await see(page, '抢');
  clock.set(today + 21.9 * HOUR * SECOND);
  await see(page, '已抢完');
  clock.set(today + 22 * HOUR * SECOND);
  await see(page, '暂无红包');
  expect(problems).toEqual([]);
});
