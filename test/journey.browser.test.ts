import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { launch, openPage } from '../tools/browser';
import { see, tap, write } from './player';
import { useWorld } from './world';

const stage = useWorld();
const ACCOUNT_BOX = { x: 360, y: 400 };
const NAME_BOX = { x: 300, y: 1080 };
const BESIDE = { x: 360, y: 1265 };
const MINUTE = 60_000;
let browser: Browser;
let page: Page;
let problems: string[];

beforeAll(async () => {
  browser = await launch();
  ({ page, problems } = await openPage(browser, stage.world.url));
}, MINUTE);

afterAll(() => browser.close());

async function enterGame(on = page): Promise<void> {
  await see(on, '点击空白处关闭');
  await on.mouse.click(BESIDE.x, BESIDE.y);
  await tap(on, '进入游戏');
}

it('leads a new player from the agreement to a role of the own', async () => {
  await tap(page, '同意');
  await see(page, '账号登录');
  await write(page, ACCOUNT_BOX, '常山赵子龙');
  await tap(page, '登录');
  await enterGame();
  await tap(page, '跳过');
  await tap(page, '谋士');
  await tap(page, '女');
  await write(page, NAME_BOX, '诸葛果');
  await tap(page, '确定');
  await see(page, '退出');
  await see(page, '诸葛果');
  expect(problems).toEqual([]);
}, MINUTE);

it('finds the role again after a reload, and goes on by itself after a short break', async () => {
  await page.reload();
  await tap(page, '登录');
  await enterGame();
  await see(page, '诸葛果');
  await stage.restart(() => see(page, '网络不稳，正在重新连接，请稍候…'));
  await page.waitForFunction('kivra.Net.online && !kivra.ViewMgr.getUIByName("login_reconnect_pop")');
  await see(page, '诸葛果');
}, MINUTE);

it('refuses a name that somebody has', async () => {
  const other = await openPage(browser, `${stage.world.url}/?uid=huangyueying`);
  await tap(other.page, '同意');
  await enterGame(other.page);
  await tap(other.page, '跳过');
  await see(other.page, '创建角色');
  await write(other.page, NAME_BOX, '诸葛果');
  await tap(other.page, '确定');
  await see(other.page, '这个名字已有人使用');
  await other.page.close();
}, MINUTE);

it('leaves nothing of a role that signs out, and lets it in again', async () => {
  await tap(page, '退出');
  await tap(page, '确定');
  await see(page, '账号登录');
  const left = await page.evaluate(() => ({
    views: kivra.ViewMgr.getShowUINum('login_account_pop'),
    slices: Object.keys((kivra.NewStore as unknown as { _dataList: object })._dataList),
    role: RoleId,
    linked: kivra.Net._isNetLink,
  }));
  expect(left).toEqual({ views: 0, slices: [], role: null, linked: false });
  await tap(page, '登录');
  await enterGame();
  await see(page, '诸葛果');
}, MINUTE);

it('throws the first browser out when a second one signs in', async () => {
  const other = await openPage(browser, `${stage.world.url}/?uid=常山赵子龙`);
  await tap(other.page, '同意');
  await enterGame(other.page);
  await see(other.page, '诸葛果');
  await see(page, '您的账号已在别处登录，如非本人操作，请及时修改密码。');
  await tap(page, '确定');
  await see(page, '账号登录');
  await other.page.close();
}, MINUTE);

it('tells the player when the server is gone, and leads back to the choice of servers', async () => {
  await tap(page, '登录');
  await see(page, '点击空白处关闭');
  await page.mouse.click(BESIDE.x, BESIDE.y);
  await stage.restart(async () => {
    await tap(page, '进入游戏');
    await see(page, '连接服务器失败，请稍后再试');
    await tap(page, '确定');
  });
  await tap(page, '进入游戏');
  await see(page, '诸葛果');
}, MINUTE);
