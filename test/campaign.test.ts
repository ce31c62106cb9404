import { expect, it } from 'vitest';
import { see, startPlaying, tap } from '../tools/player';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = 'zhangliao';
// the same luck every time
const stage = useWorld({ testers: [TESTER], seed: 1 });
const { page, command } = useClient(stage, TESTER);

const isShown = (view: string) => page.evaluate(name => kivra.ViewMgr.isUIShow(name), view);

const isFighting = () => page.evaluate(() => !!kivra.SceneMgr.getCurScene()?._battleInfo);

const coins = () => page.evaluate(() => kivra.NewStore.getData('roleInfo').roleData?.coin as number);

/** Challenges the next stage, skips the talks, and waits until the result has closed by itself. */
async function challenge(onTheWay?: () => Promise<unknown>): Promise<void> {
  // the first taps may close what celebrates new functions
  do {
    await tap(page, '挑战首领');
    await page.waitForTimeout(500);
  } while (!(await isFighting()));
  while (await isFighting()) {
    if (await isShown('plot_sys')) await tap(page, '跳过');
    if (await isShown('battle_scene_sys')) {
      await onTheWay?.();
      onTheWay = undefined;
    }
    await page.waitForTimeout(300);
  }
}

it('tells why a function is closed', async () => {
  await startPlaying(page);
  await tap(page, '副本');
  await see(page, '通关第10关开启');
});

it('leads from one stage to the next, and pays', async () => {
  const before = await coins();
  await challenge();
  await see(page, '第2关');
  expect(await coins()).toBeGreaterThan(before);
});

it('counts a victory once, though the link was lost in the battle', async () => {
  await challenge(() => stage.restart(() => page.waitForFunction('!kivra.Net.online')));
  await see(page, '第3关');
  await challenge();
  await see(page, '第4关');
});

it('leaves the player where a battle was lost, until the heroes are strong enough', async () => {
  // far above a new team: no luck helps
  await command('setpass 13');
  await see(page, '第14关');
  // new functions are celebrated
  await see(page, '点击空白处关闭');
  await challenge();
  await page.waitForFunction('ShowLose');
  await see(page, '第14关');
  // what celebrates new functions takes the first taps
  while (!(await isShown('card_main_sys'))) await tap(page, '武将');
  const level = () => page.evaluate(() => kivra.DataMgr.getDataInst('Card').getcardByPos(1)?.level ?? 0);
  while ((await level()) < 6) await tap(page, '晋升');
  await command('setrolelv 100');
  await tap(page, '战斗');
  await challenge();
  await see(page, '第15关');
});
