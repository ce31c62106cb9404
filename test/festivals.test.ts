/*
 * Visits a festival in the client's page while the test sets the clock of the world behind it. The
 * first test opens a box and buys a pack; the second moves the clock to the festival's end and
 * needs the screen that the first left open.
 */
import { beforeAll, expect, it } from 'vitest';
import { BUTTON, ITEM } from '../content/names';
import { see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '荀彧';
const stage = useWorld({ testers: [TESTER], seed: 5 });
// The offset in the text fixes the moment, whatever time zone the machine runs in.
beforeAll(() => stage.world.clock.set(Date.parse('2027-09-14T12:00+08:00')));
const { page, problems } = useClient(stage, TESTER, ['setpass 60', `additem ${ITEM.bronzeKey} 2`]);

/** The place for the great prize, and the first box. */
const [PLACE, BOX] = [
  { x: 152, y: 856 },
  { x: 104, y: 627 },
];

const click = ({ x, y }: typeof BOX) => page.mouse.click(x, y);

it('the festival of the day has its screen: a box is opened, and a pack is chosen and paid for', async () => {
  await signIn(page);
  await see(page, '中秋赏月');
  await page.evaluate(() =>
    kivra.ViewMgr.showUI('halloween_base_sys', null, 0, { btnId: BUTTON.moonFestival, showType: 4 }),
  );
  await see(page, '累计登录3天 (1/3)');

  await tap(page, '寻宝箱');
  await see(page, '铜钥匙：2');
  await click(PLACE);
  await tap(page, '确定');
  await page.waitForTimeout(2500);
  await click(BOX);
  // The player began with two keys, so the box has cost exactly one.
  await see(page, '铜钥匙：1');

  // the first tap meets the arrow over it, which moves the tabs on
  await tap(page, '连购有礼');
  await page.waitForTimeout(600);
  await tap(page, '连购有礼');
  await see(page, '限购1次：0/1');
  await tap(page, '选择');
  await tap(page, '确定');
  await tap(page, '¥98');
  await see(page, '限购1次：1/1');
  expect(problems).toEqual([]);
});

it('whoever stays until it ends is told so', async () => {
  // Two seconds before midnight: the clock runs on from here, so the end comes while the player
  // watches.
  stage.world.clock.set(Date.parse('2027-09-18T23:59:58+08:00'));
  await see(page, '活动已结束');
  expect(await page.evaluate(() => kivra.ViewMgr.isUIShow('halloween_base_sys'))).toBe(true);
  expect(problems).toEqual([]);
});
