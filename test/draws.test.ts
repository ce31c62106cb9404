/*
 * Plays draw games in the client's page and checks when the window with the prizes,
 * common_get_sys, comes up. Taps find their target by its text, while counts and open views are
 * read from kivra inside the page. Both tests use one page and one signed-in player, so the second
 * has to follow the first and begins by closing the windows that it left open.
 */
import { expect, it } from 'vitest';
import { ACTIVITY, BUTTON } from '../content/names';
import { closeNotices, see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '董卓';
const PAST = [
  'setpass 100',
  'roledata gold 2000',
  ...[ACTIVITY.abacus, ACTIVITY.luckyDraw, ACTIVITY.payWheel, ACTIVITY.choice].map(id => `activity ${id} 3`),
];
const stage = useWorld({ testers: [TESTER], seed: 3 });
const { page, problems } = useClient(stage, TESTER, PAST);

const MIDDLE = { x: 360, y: 600 };
/** Before the light could have come round. */
const SOON = 600;

/**
 * Answers for this very moment, so it can show that a view is not there yet; shows waits until it
 * is.
 */
const isShown = (view: string) => page.evaluate(name => kivra.ViewMgr.isUIShow(name), view);
const shows = (view: string) => page.waitForFunction(name => kivra.ViewMgr.isUIShow(name), view);
/** Screens rest a moment before they let taps through again. */
const close = (view: string) =>
  page.evaluate(name => kivra.ViewMgr.closeUI<string>(name), view).then(() => page.waitForTimeout(SOON));

/** What the game has to say meanwhile may take a tap. */
async function draw(text: string, luck: number): Promise<void> {
  // Taps until the store holds exactly this luck, so the value must be one that the draws land on:
  // ten draws lead from 0 to 100, one more to 110.
  while ((await page.evaluate(() => kivra.NewStore.getData('ruyiluck').lucknum)) !== luck) {
    await tap(page, text);
    await page.waitForTimeout(SOON / 2);
  }
}

it('tells the prizes when the light has stopped, at once after a tap, and not to who has left', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('abacus_sys'));
  await see(page, '幸运值 0');

  await draw('抽十次', 100);
  // The store already has the new luck, but the light still runs, so the prizes must not be told
  // yet.
  expect(await isShown('common_get_sys')).toBe(false);
  await shows('common_get_sys');
  await close('common_get_sys');

  await draw('抽一次', 110);
  await page.mouse.click(MIDDLE.x, MIDDLE.y);
  // Only 300 ms, less than the light needs, so it is the click that brings the window up.
  await page.waitForTimeout(SOON / 2);
  expect(await isShown('common_get_sys')).toBe(true);
  await close('common_get_sys');

  await draw('抽十次', 210);
  await close('abacus_sys');
  // Six seconds on top of the rest in close: time enough for a late window to show after the
  // screen was left.
  await page.waitForTimeout(10 * SOON);
  expect(await isShown('common_get_sys')).toBe(false);

  await page.evaluate(() => kivra.ViewMgr.showUI('welfare_base_sys', null, 0, { page: BUTTON.luckyDraw }));
  await see(page, '剩余1次');
  await tap(page, '抽一次');
  await see(page, '剩余0次');
  await shows('common_get_sys');
  expect(problems).toEqual([]);
});

it('draws by itself from a ring of own choice until no draws are left, and tells all prizes together', async () => {
  await close('common_get_sys');
  await close('welfare_base_sys');
  await page.evaluate(() => {
    // Set in the page, not in the test's own process, and before the screen opens. The four rings
    // hold 1, 2, 4 and 7 choices.
    globalThis.ConsumerChoose = { 1: [3], 2: [0, 4], 3: [0, 1, 2, 3], 4: [0, 1, 2, 3, 4, 5, 9] };
    kivra.ViewMgr.showUI('consumer_choice_sys');
  });
  const left = () => page.evaluate(() => kivra.NewStore.getData('ChoiceData').count ?? 0);
  await tap(page, '选择奖励');
  await tap(page, '确定');
  await see(page, '重置');
  // The count is read once and then taken down here, one request at a time: from 5 it asks at 5, 4
  // and 3. Two draws stay for the automatic run, so that there is something to tell together.
  for (let count = await left(); count > 2; count--) {
    await page.evaluate(() => kivra.Net.request(Proto_MAP.Activity.MsgDrawChoiceRwdReq));
  }
  await shows('common_get_sys');
  await closeNotices(page);

  await tap(page, '自动');
  await see(page, '停止');
  await shows('common_get_sys');
  // Read as soon as the prizes show: a count of 0 means that the window waited for the last draw
  // instead of coming after the first.
  expect(await left()).toBe(0);
  await see(page, '自动');
  expect(problems).toEqual([]);
});
