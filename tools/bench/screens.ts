// How long a player on a phone waits from a tap to a whole screen, beside a fixed piece of script on the same processor.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Browser, Page } from 'playwright-core';
import { VIEW } from '../../content/names';
import type { ViewNumber } from '../../content/tables/forms';
import { createWorld } from '../../server/create_world';
import { startRole } from '../../test/role';
import { functions, makeVeteran } from '../../test/veteran';
import { launch, openPage } from '../browser';
import { signIn } from '../player';
import { drawCorner } from './page/frames';
import { tell } from './page/limit';
import { type Opening, timeOpening } from './page/opening';

/** They open the screens side by side, each its own, and each screen is opened by as many as there are tries. */
const PHONES = 4;
const TRIES = 2;
const SHARES = PHONES / TRIES;
const ACCOUNTS = Array.from({ length: PHONES }, (_, phone) => `phone${phone}`);
/** A phone: its processor is so much slower than this one. */
const SLOWER = 4;
/** Bytes a second, and milliseconds. */
const LINE = { offline: false, downloadThroughput: 1e6, uploadThroughput: 1e6, latency: 50 };
/** After signing in the player looks at the main screen for that long, at least. */
const REST_MS = 10_000;
/** What the fixed piece takes on such a phone while this machine does nothing else. */
const BARE_SECONDS = 0.06;
const MIDDLE_SECONDS = 0.5;
const SLOWEST_SECONDS = 1;
const SHOWN = 5;
/** The great maps close at night. */
const NOON = 'settime 12:00';
/** Players' favourites, and all functions but the pages of a hub, and gear, which opens from the hero who wears it. */
const { city, bag, dungeons, heroes, handbook, countryWar, world: patrol } = VIEW;
const DOORS = [city, bag, dungeons, heroes, handbook, countryWar, patrol];
const WELFARE = 2;
const GEAR = [8, 11, 14, 15, 16, 17, 18, 22];
const views = functions.filter(({ posType }) => posType !== WELFARE).map(({ type = 0 }) => type);
const VIEWS = new Set([...DOORS, ...views.filter(view => view > 1 && !GEAR.includes(view))]);

type Openings = Map<number, Opening>;
interface Visit {
  first: Openings;
  later: Openings;
}

// a world that has stood for some minutes has its pictures ready, and as small as they get
await once(fork('server/content/ahead.ts', { execArgv: ['--import', 'tsx'] }), 'exit');
const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir, testers: ACCOUNTS });
const browsers: Browser[] = [];

/** Signs in on a phone that has never been here. */
async function startPhone(account: string): Promise<Page> {
  // one browser draws all its pages in turn
  const browser = await launch();
  browsers.push(browser);
  const { page } = await openPage(browser, 'about:blank', { CloseAgreement: true, SaveData: false }, 0);
  await page.addInitScript(drawCorner);
  await page.goto(`${world.url}/?uid=${account}`);
  await signIn(page);
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', LINE);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  return page;
}

/** Opens a phone's share of the screens, and of the doors once more. */
async function visit(page: Page, phone: number): Promise<Visit> {
  const open = async (views: Iterable<number>) => {
    const openings: Openings = new Map();
    for (const view of [...views].filter((_, place) => place % SHARES === phone % SHARES)) {
      const opening = await page.evaluate(timeOpening, view as ViewNumber);
      if (opening) openings.set(view, opening);
    }
    return openings;
  };
  return { first: await open(VIEWS), later: await open(DOORS) };
}

const middleOf = (numbers: readonly number[]) => [...numbers].sort((a, b) => a - b)[numbers.length >> 1];

/** Tells the middle and the slowest of all screens. Other work on this machine only ever makes one slower. */
function tellBest(visit: string, phones: readonly Openings[]): void {
  const best = new Map<number, { ratio: number; spent: number }>();
  for (const openings of phones) {
    const bare = middleOf([...openings.values()].map(opening => opening.bare));
    for (const [view, { spent }] of openings) {
      const ratio = spent / bare;
      if (ratio < (best.get(view)?.ratio ?? Infinity)) best.set(view, { ratio, spent });
    }
  }
  const openings = [...best].sort(([, a], [, b]) => a.ratio - b.ratio);
  const told = openings.map(([view, { spent }]) => {
    const name = Object.entries(VIEW).find(([, number]) => number === view)?.[0] ?? `${view}`;
    return `${name} ${(spent / 1000).toFixed(2)} s`;
  });
  const middle = openings.length >> 1;
  const limit = (seconds: number) => seconds / BARE_SECONDS;
  const what = `from a tap to a whole screen, ${visit}`;
  tell(`${what}: of a piece of script`, openings[middle][1].ratio, limit(MIDDLE_SECONDS), told[middle]);
  const slowest = told.slice(-SHOWN).reverse().join(', ');
  tell(`${what}: the slowest`, openings.at(-1)![1].ratio, limit(SLOWEST_SECONDS), slowest);
}

try {
  for (const account of ACCOUNTS) await makeVeteran(world, account);
  const role = await startRole(world, ACCOUNTS[0]);
  await role.command(NOON);
  role.leave();
  const phones: Page[] = [];
  for (const account of ACCOUNTS) phones.push(await startPhone(account));
  await phones[PHONES - 1].waitForTimeout(REST_MS);
  const visits = await Promise.all(phones.map(visit));
  tellBest(
    'first visits',
    visits.map(({ first }) => first),
  );
  tellBest(
    'later ones',
    visits.map(({ later }) => later),
  );
} finally {
  await Promise.all(browsers.map(browser => browser.close()));
  world.close();
  await rm(dataDir, { recursive: true });
}
