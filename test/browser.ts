import type { Browser, Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { launch, openPage } from '../tools/browser';
import { buildPage, isStale } from '../tools/build';
import type { Stage } from './world';

interface Window {
  browser: Browser;
  page: Page;
  /** All that went wrong in the page. */
  problems: string[];
}

/** A browser for the tests of one file, with a page of their world. */
export function useBrowser(stage: Stage, path = '/'): Window {
  const window = {} as Window;
  beforeAll(async () => {
    if (isStale()) await buildPage();
    window.browser = await launch();
    Object.assign(window, await openPage(window.browser, stage.world.url + path));
  });
  afterAll(() => window.browser.close());
  return window;
}
