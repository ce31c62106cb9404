// How long a first visit waits for its first page, with all pictures and texts, beside a bare download on the same line.

import { mkdtemp, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { createWorld } from '../../server/create_world';
import { launch, openPage } from '../browser';
import { see } from '../player';
import { tell } from './page/limit';

const SPEED = 4e6;
const LATENCY = 150;
const LINE = { offline: false, latency: LATENCY, downloadThroughput: SPEED, uploadThroughput: SPEED };
/** Bytes of the bare download. */
const BARE = 4e6;
const LIMIT = 1.3;
const VISITS = 3;

/** A visitor who has never been here, on a slow line. */
async function visitor(browser: Browser): Promise<Page> {
  const { page } = await openPage(browser, 'about:blank');
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', LINE);
  return page;
}

/** Seconds until everything has come that the page asked for, and what that was. */
async function timeVisit(browser: Browser, url: string): Promise<{ seconds: number; sizes: string }> {
  const page = await visitor(browser);
  await page.goto(url);
  await see(page, '用户协议');
  await page.waitForLoadState('networkidle');
  const files = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(entry => {
      const { name, encodedBodySize, responseEnd } = entry as PerformanceResourceTiming;
      return { name, size: encodedBodySize, end: responseEnd };
    }),
  );
  await page.close();
  // the last of them tells the server what was opened: nobody waits for that
  const shown = files.filter(({ name }) => !name.includes('module=Log'));
  const sum = (kind: RegExp) => {
    const found = files.filter(({ name }) => kind.test(name));
    return Math.round(found.reduce((total, { size }) => total + size, 0) / 1024);
  };
  const sizes = `scripts ${sum(/\.js/)} KB, pictures ${sum(/\.(png|webp)/)} KB, fonts ${sum(/\.woff2/)} KB, styles ${sum(/\.css/)} KB`;
  return { seconds: Math.max(...shown.map(({ end }) => end)) / 1000, sizes };
}

async function timeBare(browser: Browser): Promise<number> {
  const server = createServer(({ url }, response) => {
    response.setHeader('content-type', 'text/html');
    // a browser also asks for an icon
    response.end(url === '/bare' ? Buffer.alloc(BARE) : '');
  });
  await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
  const page = await visitor(browser);
  await page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`);
  const milliseconds = await page.evaluate(async () => {
    const start = performance.now();
    await (await fetch('/bare')).arrayBuffer();
    return performance.now() - start;
  });
  await page.close();
  server.close();
  return milliseconds / 1000;
}

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir });
const browser = await launch();
try {
  const bare = await timeBare(browser);
  const visits = [];
  for (let i = 0; i < VISITS; i++) visits.push(await timeVisit(browser, world.url));
  // other work on this machine only ever makes it slower
  const { seconds, sizes } = visits.reduce((best, visit) => (visit.seconds < best.seconds ? visit : best));
  const more = `${seconds.toFixed(2)} s at 4 MB/s and ${LATENCY} ms; ${sizes}`;
  tell('first page: of a bare download of 4 MB', seconds / bare, LIMIT, more);
} finally {
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
