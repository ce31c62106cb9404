/*
 * Runs the client in a real browser against a test world: the login screen, the link to the server
 * across a restart, and a question with its answer. The first two tests share one page, while the
 * last opens another with the kit, so its problems are collected apart.
 */
import { expect, it, vi } from 'vitest';
import { openPage } from '../tools/browser';
import { useBrowser } from './browser';
import { useWorld } from './world';

const stage = useWorld();
vi.setConfig({ testTimeout: 60_000 });
const web = useBrowser(stage);

/**
 * The condition is sent as text with the wished state written into it, since the page cannot see
 * variables of the test.
 */
const linked = (state: boolean) =>
  web.page.waitForFunction(`kivra.Net._isNetLink === ${state}`, undefined, { timeout: 15_000 });

it('shows the login screen without a complaint', async () => {
  await web.page.waitForFunction('globalThis.kivra?.Game?._protoFinish');
  const name = await web.page.evaluate(() => kivra.Game._loginJs?.constructor.name);
  expect(name).toBe('login_sys');
  expect(web.problems).toEqual([]);
});

it('finds the server again by itself after it was down', async () => {
  await web.page.evaluate(() => {
    globalThis.RoleId = 1;
    kivra.Net.connect({ url: location.host });
  });
  await linked(true);
  // Waiting for the drop matters: without it the last wait could pass on the old link.
  await stage.restart(() => linked(false));
  await linked(true);
});

it('asks a question over any view, and hears the answer', async () => {
  const kit = await openPage(web.browser, `${stage.world.url}/?kit`);
  await kit.page.waitForFunction('globalThis.kivra?.ViewMgr?.getUIByName("kit_scene")');
  await kit.page.evaluate(() => {
    const sureCallback = () => Object.assign(globalThis, { answer: '出征' });
    kivra.ViewMgr.showAlert({ describe: '出征？', sureCallback });
  });
  await kit.page.waitForFunction('kivra.ViewMgr.getUIByName("common_alert6_pop")?.opacity === 255');
  // a popup that still opens does not hear the first click
  const answer = async () => {
    await kit.page.mouse.click(500, 775);
    return kit.page.evaluate('globalThis.answer');
  };
  // Each poll clicks again before it reads the answer, which stays undefined until the callback
  // has run.
  await expect.poll(answer, { timeout: 30_000, interval: 500 }).toBe('出征');
  expect(kit.problems).toEqual([]);
});
