/*
 * Plays the campaign in a real browser by tapping texts, as a player would. One helper fights a
 * stage up to its result view, and another closes the result and waits for the stage that comes
 * next. The tests continue one game, so the stage numbers rest on their order: from 1 to 2, from 2
 * to 4, then 121.
 */
import { beforeAll, expect, it, vi } from 'vitest';
import { see, startPlaying, tap } from '../tools/player';
import { useBrowser } from './browser';
import { useWorld } from './world';

const TESTER = 'zhangliao';
const ANYWHERE = { x: 360, y: 1100 };
const stage = useWorld({ testers: [TESTER] });
vi.setConfig({ testTimeout: 300_000 });
const web = useBrowser(stage, `/?uid=${TESTER}`);

/** The clock of the page runs so much faster: battles take their time. */
const HASTE = 4;

beforeAll(async () => {
  // The factor goes in as an argument, since the function runs in the page and cannot see this
  // file's constants. Frames 16 ms apart look 64 ms apart to the game.
  await web.page.addInitScript(haste => {
    const show = window.requestAnimationFrame.bind(window);
    window.requestAnimationFrame = call => show(time => call(time * haste));
  }, HASTE);
  // Init scripts take effect only when a page loads.
  await web.page.reload();
});

const isShown = (view: string) => web.page.evaluate(name => kivra.ViewMgr.isUIShow(name), view);

const coins = () => web.page.evaluate(() => kivra.NewStore.getData('roleInfo').roleData.coin as number);

/** Challenges the next stage, and skips the talks until the result stands. */
async function challenge(result: string, onTheWay?: () => Promise<unknown>): Promise<void> {
  // the first taps may close what celebrates new functions
  while (!(await isShown('battle_load_sys'))) {
    await tap(web.page, '挑战首领');
    await web.page.waitForTimeout(500);
  }
  while (!(await isShown(result))) {
    if (await isShown('plot_sys')) await tap(web.page, '跳过');
    if (await isShown('battle_scene_sys')) {
      await onTheWay?.();
      // Runs once per battle, not at each turn of the loop.
      onTheWay = undefined;
    }
    await web.page.waitForTimeout(300);
  }
}

async function backToStage(number: number): Promise<void> {
  await web.page.mouse.click(ANYWHERE.x, ANYWHERE.y);
  await see(web.page, `第${number}关`);
  await see(web.page, '挑战首领');
}

it('leads from one stage to the next, and pays', async () => {
  await startPlaying(web.page);
  const before = await coins();
  await challenge('result_win_sys');
  await backToStage(2);
  expect(await coins()).toBeGreaterThan(before);
});

it('counts a victory once, though the link was lost in the battle', async () => {
  await challenge('result_win_sys', () => stage.restart(() => web.page.waitForFunction('!kivra.Net.online')));
  // A victory counted twice would lead to stage 4 here.
  await backToStage(3);
  await challenge('result_win_sys');
  await backToStage(4);
});

it('leaves the player where a battle was lost', async () => {
  await web.page.evaluate(() => kivra.Net.request(Proto_MAP.System.MsgGmReq, { gmcmd: 'setpass 120' }));
  await see(web.page, '第121关');
  await challenge('result_lose_sys');
  await backToStage(121);
});
