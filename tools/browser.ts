import { type Browser, chromium, type Page } from 'playwright-core';
import { findChromium } from './chromium';

/** The design canvas. */
const VIEWPORT = { width: 720, height: 1280 };

export function launch(): Promise<Browser> {
  const executablePath = findChromium();
  if (!executablePath) throw new Error('no Chromium on the PATH; name one: CHROMIUM=/path/to/chrome');
  return chromium.launch({ executablePath });
}

/** Opens a page as large as the design canvas. Whatever goes wrong in it is added to the list of problems. */
export async function openPage(browser: Browser, url: string): Promise<{ page: Page; problems: string[] }> {
  const page = await browser.newPage({ viewport: VIEWPORT, deviceScaleFactor: 1 });
  const problems: string[] = [];
  page.on('console', message => message.type() === 'error' && problems.push(message.text()));
  page.on('pageerror', error => problems.push(error.stack ?? error.message));
  page.on('requestfailed', request => problems.push(`${request.url()}: ${request.failure()?.errorText}`));
  // Functions that tsx compiles call this helper, also when they are sent to the page.
  await page.addInitScript('globalThis.__name = value => value');
  await page.goto(url);
  return { page, problems };
}
