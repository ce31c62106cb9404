import { type Browser, chromium, type Page } from 'playwright-core';
import { DESIGN } from '../src/global/limits';
import { findChromium } from './chromium';
import { countLoads } from './loads';

export function launch(): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('no Chromium on the PATH; name one: CHROMIUM=/path/to/chrome');
  return chromium.launch({ executablePath });
}

interface OpenPage {
  page: Page;
  /** All that goes wrong in it. */
  problems: string[];
}

/** A page that loads anew asks for the rest no more. */
const GIVEN_UP = 'net::ERR_ABORTED';

/** Pictures are drawn without a graphics card here: a part of the frames is left out. */
const FRAME_MS = 40;

/** Time passes as fast as `Pace` says, which a test may set in the page. */
function drawSeldom(pause: number): void {
  const next = window.requestAnimationFrame.bind(window);
  const page = window as unknown as { Pace?: number };
  let last = performance.now();
  let time = last;
  const follow = (now: number) => {
    time += (now - last) * (page.Pace ?? 1);
    last = now;
    return time;
  };
  window.requestAnimationFrame = call => window.setTimeout(() => next(now => call(follow(now))), pause);
}

/** Opens a page, as large as the design canvas if nothing else is said, with settings that the game reads as globals. Nothing is fetched ahead. */
export async function openPage(
  browser: Browser,
  url: string,
  settings: object = {},
  pause = FRAME_MS,
  viewport = DESIGN,
): Promise<OpenPage> {
  const page = await browser.newPage({ viewport, deviceScaleFactor: 1 });
  const problems: string[] = [];
  page.on('console', message => message.type() === 'error' && problems.push(message.text()));
  page.on('pageerror', error => problems.push(error.stack ?? error.message));
  page.on('requestfailed', request => {
    const why = request.failure()?.errorText;
    if (why !== GIVEN_UP) problems.push(`${request.url()}: ${why}`);
  });
  // Functions that tsx compiles call this helper, also when they are sent to the page.
  await page.addInitScript(
    `Object.assign(globalThis, { __name: value => value, SaveData: true }, ${JSON.stringify(settings)})`,
  );
  await page.addInitScript(countLoads);
  if (pause) await page.addInitScript(drawSeldom, pause);
  await page.goto(url);
  return { page, problems };
}
