import type { Page } from 'playwright-core';
import type { Node, Point, Scroll } from '../src/engine';
import type { guide_sys } from '../src/view/main/guide/guide_sys';

const PATIENCE = { timeout: 60_000 };
/** A text that has not come after this time is nowhere. */
const LOOKING_MS = 6000;
/** Buttons that call breathe a little. */
const STILL = { ms: 200, units: 3 };

const isNear = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y) <= STILL.units;

/** The middle of the text that is drawn last, in the scene; nothing while it is not to be seen. */
function find(text: string): Point | undefined {
  let found: Point | undefined;
  const look = (node: Node, windows: Node['worldRect'][]) => {
    if (!node.active || node.opacity < 200) return;
    const inside = node.clips ? [...windows, node.worldRect] : windows;
    const label = (node.getComponent('Label') ?? node.getComponent('RichText')) as { string?: string } | null;
    if (label?.string?.replace(/<.*?>/g, '') === text) {
      const { x, y, width, height } = node.worldRect;
      const middle = { x: x + width / 2, y: y + height / 2 };
      const holds = (part: Node['worldRect']) =>
        Math.abs(middle.x - part.x - part.width / 2) <= part.width / 2 &&
        Math.abs(middle.y - part.y - part.height / 2) <= part.height / 2;
      if (inside.every(holds)) found = middle;
    }
    for (const child of node.children) look(child, inside);
  };
  const screen = globalThis.kivra?.Game?.node;
  if (screen) look(screen, []);
  return found;
}

/** Where a point of the scene lies on the page. A client without a screen is tapped on in the scene itself. */
function onPage({ x, y }: Point): Point {
  if (typeof document === 'undefined') return { x, y };
  const { left, bottom, height } = document.querySelector('canvas')!.getBoundingClientRect();
  return { x: left + (x * height) / 1280, y: bottom - (y * height) / 1280 };
}

async function click(page: Page, spot: Point): Promise<void> {
  const { x, y } = await page.evaluate(onPage, spot);
  await page.mouse.click(x, y);
}

/** All texts that are to be seen. */
export function listTexts(): string[] {
  const texts = new Set<string>();
  const look = (node: Node) => {
    if (!node.active || node.opacity < 200) return;
    const label = (node.getComponent('Label') ?? node.getComponent('RichText')) as { string?: string } | null;
    if (label?.string) texts.add(label.string.replace(/<.*?>/g, '').replace(/\s+/g, ' '));
    node.children.forEach(look);
  };
  look(kivra.Game.node);
  return [...texts];
}

/** Moves every list on by most of what it shows, or back to its start. False when all have reached their end. */
function turnLists(isBack: boolean): boolean {
  let moved = false;
  const look = (node: Node) => {
    if (!node.active) return;
    for (const part of node.components) {
      if (!('scrollToOffset' in part)) continue;
      const { offset, maxOffset } = part as Scroll;
      moved ||= offset.x < maxOffset.x || offset.y < maxOffset.y;
      const { width, height } = node;
      (part as Scroll).scrollToOffset(isBack ? 0 : offset.x + 0.7 * width, isBack ? 0 : offset.y + 0.7 * height);
    }
    node.children.forEach(look);
  };
  look(kivra.Game.node);
  return moved;
}

/** Waits for a text, and scrolls the lists for it. False when it is nowhere. */
export async function lookFor(page: Page, text: string): Promise<boolean> {
  const end = Date.now() + LOOKING_MS;
  while (Date.now() < end) {
    if (await page.evaluate(find, text)) return true;
    while (await page.evaluate(turnLists, false)) {
      await page.waitForTimeout(STILL.ms);
      if (await page.evaluate(find, text)) return true;
    }
    await page.evaluate(turnLists, true);
    await page.waitForTimeout(STILL.ms);
  }
  return false;
}

/** Waits until the player sees a text. */
export async function see(page: Page, text: string): Promise<void> {
  await page.waitForFunction(find, text, PATIENCE);
}

/** Taps on a text as soon as it is there and stands still. */
export async function tap(page: Page, text: string): Promise<void> {
  await see(page, text);
  let spot: ReturnType<typeof find>;
  let before: typeof spot;
  do {
    before = spot;
    await page.waitForTimeout(STILL.ms);
    spot = await page.evaluate(find, text);
  } while (!spot || !before || !isNear(spot, before));
  await click(page, spot);
}

/** Waits until the page has drawn a whole frame: on a busy machine that may take seconds. */
const nextFrame = (page: Page) =>
  page.evaluate(() => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))));

/** Taps on the text box at a place until it takes what is typed. */
export async function startTyping(page: Page, place: { x: number; y: number }): Promise<void> {
  const end = Date.now() + PATIENCE.timeout;
  // a popup that still opens does not hear the first tap
  // and one that begins and ends between two frames opens no keyboard
  while (Date.now() < end) {
    await page.mouse.move(place.x, place.y);
    await page.mouse.down();
    await nextFrame(page);
    await page.mouse.up();
    await nextFrame(page);
    if (await page.$('input:focus, textarea:focus')) return;
  }
  throw new Error(`no text box takes anything at ${place.x}, ${place.y}`);
}

/** Writes into the text box at a place, over whatever it holds. */
export async function write(page: Page, place: { x: number; y: number }, text: string): Promise<void> {
  await startTyping(page, place);
  await page.keyboard.press('Control+A');
  await page.keyboard.insertText(text);
}

/** Beside all windows. */
const BESIDE = { x: 360, y: 15 };
const CLOSING = '点击空白处关闭';

export async function closeNotices(page: Page): Promise<void> {
  await see(page, CLOSING);
  // a popup that still opens does not hear the first tap
  do {
    await click(page, BESIDE);
    await page.waitForTimeout(STILL.ms);
  } while (await page.evaluate(find, CLOSING));
}

/** From the notices of the login screen into the game, or to the prologue of a new role. */
export async function enterGame(page: Page, isGuided = false): Promise<void> {
  if (!isGuided) await refuseGuides(page);
  await closeNotices(page);
  await tap(page, '进入游戏');
}

/** Nobody leads this player: what a guide points at covers all else. */
const refuseGuides = (page: Page) => page.evaluate('globalThis.OpenGuide = false');

/** A first visit, up to the main screen: the page's address names the account, the game the role. */
export async function startPlaying(page: Page, isGuided = false): Promise<void> {
  await tap(page, '同意');
  await enterGame(page, isGuided);
  await tap(page, '跳过');
  await see(page, '创建角色');
  await tap(page, '确定');
  await inGame(page);
}

/** From the login screen straight into the game, for an account that has a role. */
export async function signIn(page: Page): Promise<void> {
  await page.waitForFunction('globalThis.kivra?.LoginMgr?.selectServer', null, PATIENCE);
  await refuseGuides(page);
  await page.evaluate(() => {
    kivra.ViewMgr.closeUI('login_GongG_pop');
    kivra.Game._loginJs.didClickCloseBtn();
  });
  await inGame(page);
}

const inGame = (page: Page) =>
  page.waitForFunction('FirstLoadEnd && kivra.ViewMgr.isUIShow("main_sys")', null, PATIENCE);

/** The step of a guide that is shown, and where in the scene it wants a tap. */
function pointedAt(): (Point & { step: number }) | undefined {
  const overlay = kivra.GuideMgr.getCurGuideSys()?.getComponent('guide_sys') as guide_sys | null | undefined;
  const step = kivra.GuideMgr.isShowGuide();
  const spot = overlay?._guideActive && overlay.node.active ? overlay.spot : undefined;
  return step && spot ? { step, ...spot } : undefined;
}

/** Says yes to a question, which a tap beside it would refuse, or closes what celebrates something. */
async function goOn(page: Page): Promise<void> {
  const isAsked = await page.evaluate(() => !!kivra.ViewMgr.isUIExit('common_alert6_pop'));
  const text = await page.evaluate(find, isAsked ? '确定' : CLOSING);
  if (text) await click(page, isAsked ? text : BESIDE);
}

/** Does what a guide asks for, once. Questions and celebrations come first. Gives the step. */
export async function followGuide(page: Page): Promise<number> {
  let before: ReturnType<typeof pointedAt>;
  for (const end = Date.now() + PATIENCE.timeout; Date.now() < end; await page.waitForTimeout(STILL.ms)) {
    const now = await page.evaluate(pointedAt);
    // a page that rests after it has changed may miss the first tap
    if (before && now?.step !== before.step) return before.step;
    if (!now) await goOn(page);
    else if (before && isNear(now, before)) await click(page, now);
    before = now;
  }
  throw new Error(`no guide after step ${before?.step}`);
}
