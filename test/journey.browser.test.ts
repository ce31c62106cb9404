/*
 * Leads one player through the game in a real browser, from the first agreement to a lost server.
 * Nearly all tests work on the one page in `web`, and each starts where the one before has left
 * it, so they can't be reordered or run alone: the account and the role's name from the first test
 * are needed again further down. Where a second visitor is wanted, or a view that would disturb
 * the shared page, a page of its own is opened and closed again. Texts are waited for by see(),
 * whole pictures by looksLike().
 */
import type { Page } from 'playwright-core';
import { expect, it, vi } from 'vitest';
import { openPage } from '../tools/browser';
import { closeNotices, enterGame, see, tap, write } from '../tools/player';
import { useBrowser } from './browser';
import { likeness, thumbnail } from './thumbnail';
import thumbnails from './thumbnails.json';
import { useWorld } from './world';

const stage = useWorld();
const ACCOUNT_BOX = { x: 360, y: 448 };
const NAME_BOX = { x: 300, y: 1080 };
const CODE_BOX = { x: 250, y: 710 };
/** Beside a popup. */
const BESIDE = { x: 360, y: 1100 };
/** What moves, or is new here and there, leaves more of a picture than that. */
const ALIKE = 0.6;
/**
 * One look may take a minute, far beyond the usual limit of a test, which is therefore raised
 * below.
 */
const LOOKING = { timeout: 60_000, interval: 500 };
vi.setConfig({ testTimeout: 200_000 });
const web = useBrowser(stage);

it('leads a new player from the agreement to a role of the own', async () => {
  await tap(web.page, '同意');
  await see(web.page, '账号登录');
  await write(web.page, ACCOUNT_BOX, '常山赵子龙');
  await tap(web.page, '登录');
  await enterGame(web.page);
  await tap(web.page, '跳过');
  await tap(web.page, '谋士');
  await tap(web.page, '女');
  await write(web.page, NAME_BOX, '诸葛果');
  await tap(web.page, '确定');
  await see(web.page, '战斗');
  await see(web.page, '诸葛果');
  expect(web.problems).toEqual([]);
});

/** Waits until a page looks as it should, from afar. */
async function looksLike(page: Page, name: keyof typeof thumbnails): Promise<void> {
  // Kept outside of compare(), so that the last picture is still at hand when the time is up.
  let seen: string[] = [];
  const compare = async () => {
    seen = await thumbnail(page);
    return likeness(seen, thumbnails[name]);
  };
  // A likeness of exactly 0.6 is not enough. When the time runs out, the error is swallowed and
  // the two pictures are compared strictly instead, so that the report shows how they differ and
  // not just that something took too long.
  await vi
    .waitUntil(async () => (await compare()) > ALIKE, LOOKING)
    .catch(() => expect(seen).toEqual(thumbnails[name]));
}

it('draws login, main screen, a page and a battle', async () => {
  await looksLike(web.page, 'main');
  await tap(web.page, '背包');
  await looksLike(web.page, 'bag');
  await tap(web.page, '战斗');
  // A separate page, so that the shared one stays signed in for the tests to come.
  const { page } = await openPage(web.browser, stage.world.url);
  await looksLike(page, 'login');
  await page.goto(`${stage.world.url}/?kit=battle_scene_sys`);
  await looksLike(page, 'battle');
  await page.close();
});

it('keeps the settings, and takes a gift code once', async () => {
  await tap(web.page, '设置');
  await tap(web.page, '声音：开');
  await see(web.page, '声音：关');
  await write(web.page, CODE_BOX, 'sanguo');
  await tap(web.page, '兑换');
  await see(web.page, '兑换成功');
  // The code is not written again: the second tap is meant to send the same one.
  await tap(web.page, '兑换');
  await see(web.page, '该礼包码您已领取过');
  await web.page.mouse.click(BESIDE.x, BESIDE.y);
});

it('goes on by itself after a short break', async () => {
  // The callback runs while the server is away, the one time when this notice can be seen.
  await stage.restart(() => see(web.page, '驿马正在赶路，请主公稍候…'));
  // Being linked is not enough: the popup must be gone as well. The text is evaluated in the page
  // until both are true.
  await web.page.waitForFunction('kivra.Net.online && !kivra.ViewMgr.getUIByName("login_reconnect_pop")');
  await see(web.page, '诸葛果');
});

it('loads itself anew when the world has another build of it, and finds the role again', async () => {
  await web.page.evaluate(() => {
    // Has to come before the links are dropped, so that the page already carries another build
    // when it links up again.
    globalThis.CVER = 'older';
  });
  stage.world.dropLinks();
  await see(web.page, '新版本已备好，请重新载入');
  await tap(web.page, '确定');
  await tap(web.page, '登录');
  await enterGame(web.page);
  await see(web.page, '诸葛果');
});

it('refuses a name that somebody has', async () => {
  const other = await openPage(web.browser, `${stage.world.url}/?uid=huangyueying`);
  await tap(other.page, '同意');
  await enterGame(other.page);
  await tap(other.page, '跳过');
  await see(other.page, '创建角色');
  // The name that the first test gave to its role.
  await write(other.page, NAME_BOX, '诸葛果');
  await tap(other.page, '确定');
  await see(other.page, '这个名字已有人使用');
  await other.page.close();
});

it('leaves nothing of a role that signs out, and lets it in again', async () => {
  await tap(web.page, '设置');
  await tap(web.page, '切换账号');
  await tap(web.page, '确定');
  await see(web.page, '账号登录');
  // All four are read in one go, so they describe the same moment.
  const left = await web.page.evaluate(() => ({
    views: kivra.ViewMgr.getShowUINum('login_account_pop'),
    slices: Object.keys((kivra.NewStore as unknown as { _dataList: object })._dataList),
    role: RoleId,
    linked: kivra.Net._isNetLink,
  }));
  expect(left).toEqual({ views: 0, slices: [], role: null, linked: false });
  await tap(web.page, '登录');
  await enterGame(web.page);
  await see(web.page, '诸葛果');
});

it('throws the first browser out when a second one signs in', async () => {
  // The account that the first test typed in, so this is a second browser for the same role.
  const other = await openPage(web.browser, `${stage.world.url}/?uid=常山赵子龙`);
  await tap(other.page, '同意');
  await enterGame(other.page);
  await see(other.page, '诸葛果');
  await see(web.page, '主公的账号已在别处登录。若非本人所为，请尽快修改密码。');
  await tap(web.page, '确定');
  await see(web.page, '账号登录');
  await other.page.close();
});

it('tells the player when the server is gone, and leads back to the choice of servers', async () => {
  await tap(web.page, '登录');
  await closeNotices(web.page);
  // The sign-in above is done while the server still runs; what fails in here is the step from the
  // choice of servers into the game.
  await stage.restart(async () => {
    await tap(web.page, '进入游戏');
    await see(web.page, '连接服务器失败，请稍后再试');
    await tap(web.page, '确定');
  });
  await tap(web.page, '进入游戏');
  await see(web.page, '诸葛果');
});
