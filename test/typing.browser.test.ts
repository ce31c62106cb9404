/*
 * Tests the input element that lies over the game's own edit box while someone types: what text
 * reaches the game, where the element lies, and how it copes with a phone's keyboard. The first
 * two tests share one page, and the second needs the input that the first left open. The third has
 * a phone page of its own.
 */
import { beforeAll, expect, it } from 'vitest';
import { startTyping } from '../tools/player';
import { useBrowser } from './browser';
import { useWorld } from './world';

const stage = useWorld();
const VIEW = 'login_account_pop';
const MIDDLE = { x: 360, y: 450 };
const web = useBrowser(stage, `/?kit=${VIEW}`);
const SHOWN = `globalThis.kivra?.ViewMgr?.getUIByName('${VIEW}')?.opacity === 255`;

beforeAll(() => web.page.waitForFunction(SHOWN));

const text = () => web.page.evaluate(() => kivra.ViewMgr.getUIJsByName('login_account_pop')?.editAccount.string);

it('takes typed, pasted and composed text, and cuts only what is committed', async () => {
  await web.page.evaluate(() => {
    const { editAccount } = kivra.ViewMgr.getUIJsByName('login_account_pop')!;
    Object.assign(editAccount, { string: '', maxLength: 6 });
  });
  await startTyping(web.page, MIDDLE);
  await web.page.keyboard.type('abc');
  await web.page.keyboard.insertText('曹操');
  const session = await web.page.context().newCDPSession(web.page);
  await session.send('Input.imeSetComposition', { text: "meng'de", selectionStart: 7, selectionEnd: 7 });
  // The unfinished composition stands in the input alone, which holds 12 characters meanwhile; the
  // game keeps the 5 committed ones.
  expect([await web.page.inputValue('input'), await text()]).toEqual(["abc曹操meng'de", 'abc曹操']);
  await session.send('Input.insertText', { text: '孟德' });
  // 5 characters and 2 more would be 7, so the limit of 6 drops the last.
  expect(await text()).toBe('abc曹操孟');
});

it('stays over its box in a window of another shape, and ends with a touch elsewhere', async () => {
  await web.page.setViewportSize({ width: 400, height: 900 });
  const field = web.page.locator('input');
  const size = async () => Math.round((await field.boundingBox())?.width ?? 0);
  await expect.poll(size).toBeLessThan(300);
  const place = await web.page.evaluate(() => {
    const { node } = kivra.ViewMgr.getUIJsByName('login_account_pop')!.editAccount;
    const { x, y, width, height } = node.worldRect;
    const unit = innerHeight / 1280;
    // The game counts y upwards from the bottom, the page downwards from the top. At a window
    // height of 900 a unit is about 0.7 pixels, and a box whose upper edge is at 640 starts at 900
    // - 450 = 450.
    return { x: x * unit, y: innerHeight - (y + height) * unit, width: width * unit, height: height * unit };
  });
  for (const [key, value] of Object.entries((await field.boundingBox()) ?? {})) {
    expect(place[key as keyof typeof place]).toBeCloseTo(value, 0);
  }
  await web.page.mouse.click(200, 30);
  expect(await field.count()).toBe(0);
});

it('stays above the keyboard of a phone, and all is as before when that is gone', async () => {
  const [width, height] = [390, 844];
  const phone = await web.browser.newPage({ viewport: { width, height }, isMobile: true, hasTouch: true });
  await phone.goto(`${stage.world.url}/?kit=${VIEW}`);
  await phone.waitForFunction(SHOWN);
  const canvas = phone.locator('canvas');
  const before = await canvas.boundingBox();
  const field = phone.locator('input');
  // a popup that still opens does not hear the first tap
  while (!(await field.count())) {
    await phone.touchscreen.tap(width / 2, 300);
    await phone.waitForTimeout(500);
  }
  // The lower viewport plays the part of the keyboard: the field must move into the 250 pixels
  // left, while the canvas keeps its full height.
  await phone.setViewportSize({ width, height: 250 });
  const bottom = async () => {
    const box = await field.boundingBox();
    return box && box.y + box.height;
  };
  await expect.poll(bottom).toBeLessThan(250);
  // while the page slides, the browser tells heights with a rounding error
  expect((await canvas.boundingBox())?.height).toBeCloseTo(height, 2);
  await phone.touchscreen.tap(width / 2, 20);
  await phone.setViewportSize({ width, height });
  await expect.poll(() => canvas.boundingBox()).toEqual(before);
});
