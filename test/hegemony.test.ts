/*
 * Follows one player through a match on the river, its battle and the replay, then through the
 * change from one contest of the day to the other. The clock is first moved 28 days on, to noon,
 * which lies inside the 10:00-21:00 contest that the test begins with. Battles are waited for by
 * the views they open and close, everything else by the texts on the page.
 */
import { beforeAll, expect, it } from 'vitest';
import { BUTTON } from '../content/names';
import { HOUR, SECOND } from '../content/rules/time';
import { see, signIn, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const NOON = 12 * HOUR * SECOND;
const TESTER = '曹操';
const stage = useWorld({ testers: [TESTER], seed: 1 });
beforeAll(() => {
  // the server is four weeks old
  const { clock } = stage.world;
  clock.set(clock.midnight(clock.day() + 28) + NOON);
});
const { page, problems, command } = useClient(stage, TESTER, ['setpass 200']);

/** Whether its badge is lit. */
const calls = () => page.evaluate(id => kivra.RPMgr.ask(Number(id)), BUTTON.hegemony);

/** Waits until the rows of ships are so high. */
const shipsTake = (height: number) =>
  page.waitForFunction(
    high => kivra.ViewMgr.getUIByName('city_duel_sys')!.seek(({ name }) => name === 'ndLayout')!.height === high,
    height,
  );

const shows = (view: string) => page.waitForFunction(name => kivra.ViewMgr.isUIShow(name), view);

/** Sees a battle and its result. */
async function watchToTheEnd(): Promise<void> {
  await shows('battle_scene_sys');
  // Runs inside the page, where nothing of this module can be reached, so the names have to stand
  // in the function itself.
  const isOver = () => ['result_win_sys', 'result_lose_sys'].find(name => kivra.ViewMgr.isUIShow(name));
  while (!(await page.evaluate(isOver))) await page.waitForTimeout(1000);
  // The loop does not keep the name it found, so it is asked for once more. That inner call is
  // finished before the outer one closes the view.
  await page.evaluate(name => kivra.ViewMgr.closeUI(name!), await page.evaluate(isOver));
}

it('shows the opponent, then the battle, and leads back to the river; the record shows it again', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('city_duel_sys', null, 0, { chooseNum: 2 }));
  await see(page, '积分：0  未上榜');
  expect(await calls()).toBe(true);
  await tap(page, '匹配');
  await shows('hegemony_load_sys');
  await watchToTheEnd();
  await see(page, '剩余次数：4/5');
  await tap(page, '战报');
  await tap(page, '回放');
  await shows('battle_scene_sys');
  expect(await page.evaluate(() => [BattleType, isHistory])).toEqual([31, true]);
  await watchToTheEnd();
  await see(page, '匹配赛 10:00-21:00');
  // The very minute of the change: 21:00 already belongs to the second contest.
  await command('settime 21:00');
  await see(page, '排位赛 21:00-24:00');
  await command('zerorefresh 1');
  await see(page, '剩余次数：5/5');
  expect(await calls()).toBe(false);
  await shipsTake(800);
  await command('settime 10:00');
  await see(page, '匹配赛 10:00-21:00');
  // they leave room for the drum
  await shipsTake(704);
  expect(problems).toEqual([]);
});
