import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { launch, openPage } from '../tools/browser';
import { useWorld } from './world';

const stage = useWorld();
let browser: Browser;
let page: Page;
let problems: string[];

beforeAll(async () => {
  browser = await launch();
  ({ page, problems } = await openPage(browser, stage.world.url));
}, 30_000);

afterAll(() => browser.close());

const linked = (state: boolean) =>
  page.waitForFunction(`kivra.Net._isNetLink === ${state}`, undefined, { timeout: 15_000 });

it('shows the login screen without a complaint', async () => {
  await page.waitForFunction('globalThis.kivra?.Game?._protoFinish');
  const name = await page.evaluate(() => kivra.Game._loginJs?.constructor.name);
  expect(name).toBe('login_sys');
  expect(problems).toEqual([]);
});

it('finds the server again by itself after it was down', async () => {
  await page.evaluate(() => {
    globalThis.RoleId = 1;
    kivra.Net.connect({ url: location.host });
  });
  await linked(true);
  await stage.restart(() => linked(false));
  await linked(true);
}, 40_000);

it('asks a question over any view, and hears the answer', async () => {
  const kit = await openPage(browser, `${stage.world.url}/?kit`);
  await kit.page.waitForFunction('globalThis.kivra?.ViewMgr?.getUIByName("kit_scene")');
  const answer = kit.page.evaluate(
    () =>
      new Promise(answered => kivra.ViewMgr.showAlert({ describe: '出征？', sureCallback: () => answered('出征') })),
  );
  await kit.page.waitForFunction('kivra.ViewMgr.getUIByName("common_alert6_pop")?.opacity === 255');
  await kit.page.waitForTimeout(400);
  await kit.page.mouse.click(500, 775);
  expect(await answer).toBe('出征');
  expect(kit.problems).toEqual([]);
}, 20_000);
