// How long a player on a phone waits from a tap to a whole screen, beside a fixed piece of script on the same processor.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { VIEW } from '../../content/names';
import type { ViewNumber } from '../../content/tables/forms';
import { createWorld } from '../../server/create_world';
import { functions, makeVeteran } from '../../test/veteran';
import { launch, openPage } from '../browser';
import { signIn } from '../player';
import { drawCorner } from './page/frames';
import { tell } from './page/limit';
import { type Opening, timeOpening } from './page/opening';

const ACCOUNT = 'zhoutai';
/** A phone: its processor is so much slower than this one. */
const SLOWER = 4;
/** Bytes a second, and milliseconds. */
const LINE = { offline: false, downloadThroughput: 1e6, uploadThroughput: 1e6, latency: 50 };
/** After signing in the player looks at the main screen for so long. */
const REST_MS = 10_000;
/** What the fixed piece takes on such a phone while this machine does nothing else. */
const BARE_SECONDS = 0.06;
const MIDDLE_SECONDS = 0.5;
const SLOWEST_SECONDS = 1.8;
const SHOWN = 5;
/** Players' favourites, and all functions but the pages of a hub, and gear, which opens from the hero who wears it. */
const DOORS = [VIEW.city, VIEW.bag, VIEW.dungeons, VIEW.heroes, VIEW.handbook];
const WELFARE = 2;
const GEAR = [8, 11, 14, 15, 16, 17, 18, 22];
const views = functions.filter(({ posType }) => posType !== WELFARE).map(({ type = 0 }) => type);
const VIEWS = new Set([...DOORS, ...views.filter(view => view > 1 && !GEAR.includes(view))]) as Set<ViewNumber>;

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir, testers: [ACCOUNT] });
const browser = await launch();

/** Signs in on a phone that has never been here, rests, and opens one screen after the other. */
async function visit(): Promise<Map<ViewNumber, Opening>> {
  const { page } = await openPage(browser, 'about:blank', { CloseAgreement: true, SaveData: false }, 0);
  await page.addInitScript(drawCorner);
  await page.goto(`${world.url}/?uid=${ACCOUNT}`);
  await signIn(page);
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', LINE);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.waitForTimeout(REST_MS);
  const openings = new Map<ViewNumber, Opening>();
  for (const view of VIEWS) {
    const opening = await page.evaluate(timeOpening, view);
    if (opening) openings.set(view, opening);
  }
  await page.close();
  return openings;
}

const ratio = ({ spent, bare }: Opening) => spent / bare;

try {
  await makeVeteran(world, ACCOUNT);
  const visits = [await visit(), await visit()];
  // other work on this machine only ever makes a screen slower
  const openings = [...visits[0].keys()].map(view => {
    const name = Object.entries(VIEW).find(([, number]) => number === view)?.[0] ?? `${view}`;
    const tries = visits.map(each => each.get(view)).filter(each => each !== undefined);
    return { name, ...tries.reduce((best, each) => (ratio(each) < ratio(best) ? each : best)) };
  });
  openings.sort((a, b) => ratio(a) - ratio(b));
  const told = openings.map(({ name, spent }) => `${name} ${(spent / 1000).toFixed(2)} s`);
  const middle = openings.length >> 1;
  const limit = (seconds: number) => seconds / BARE_SECONDS;
  tell(
    'from a tap to a whole screen, of a piece of script',
    ratio(openings[middle]),
    limit(MIDDLE_SECONDS),
    told[middle],
  );
  const slowest = told.slice(-SHOWN).reverse().join(', ');
  tell('the slowest screen', ratio(openings.at(-1)!), limit(SLOWEST_SECONDS), slowest);
} finally {
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
