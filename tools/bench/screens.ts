// How long a player on a phone waits from a tap to a whole screen, beside a fixed piece of script on the same processor.
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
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

const dataDir = await mkdtemp(join(tmpdir(), 'bench-'));
const world = await createWorld({ dataDir, testers: [ACCOUNT] });
const browser = await launch();

type Openings = Map<number, Opening>;

/** Signs in on a phone that has never been here, rests, and opens one screen after the other, and the doors once more. */
async function visit(): Promise<[first: Openings, later: Openings]> {
  const { page } = await openPage(browser, 'about:blank', { CloseAgreement: true, SaveData: false }, 0);
  await page.addInitScript(drawCorner);
  await page.goto(`${world.url}/?uid=${ACCOUNT}`);
  await signIn(page);
  const session = await page.context().newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', LINE);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.waitForTimeout(REST_MS);
  const open = async (views: Iterable<number>) => {
    const openings: Openings = new Map();
    for (const view of views) {
      const opening = await page.evaluate(timeOpening, view as ViewNumber);
      if (opening) openings.set(view, opening);
    }
    return openings;
  };
  const both: Awaited<ReturnType<typeof visit>> = [await open(VIEWS), await open(DOORS)];
  await page.close();
  return both;
}

const ratio = ({ spent, bare }: Opening) => spent / bare;

/** Tells the middle and the slowest of all screens. Other work on this machine only ever makes one slower. */
function tellBest(visit: string, tries: readonly Openings[]): void {
  const openings = [...tries[0].keys()].map(view => {
    const name = Object.entries(VIEW).find(([, number]) => number === view)?.[0] ?? `${view}`;
    const found = tries.map(each => each.get(view)).filter(each => each !== undefined);
    return { name, ...found.reduce((best, each) => (ratio(each) < ratio(best) ? each : best)) };
  });
  openings.sort((a, b) => ratio(a) - ratio(b));
  const told = openings.map(({ name, spent }) => `${name} ${(spent / 1000).toFixed(2)} s`);
  const middle = openings.length >> 1;
  const limit = (seconds: number) => seconds / BARE_SECONDS;
  const what = `from a tap to a whole screen, ${visit}`;
  tell(`${what}: of a piece of script`, ratio(openings[middle]), limit(MIDDLE_SECONDS), told[middle]);
  const slowest = told.slice(-SHOWN).reverse().join(', ');
  tell(`${what}: the slowest`, ratio(openings.at(-1)!), limit(SLOWEST_SECONDS), slowest);
}

try {
  await makeVeteran(world, ACCOUNT);
  const role = await startRole(world, ACCOUNT);
  await role.command(NOON);
  role.leave();
  const visits = [await visit(), await visit()];
  tellBest(
    'first visits',
    visits.map(([first]) => first),
  );
  tellBest(
    'later ones',
    visits.map(([, later]) => later),
  );
} finally {
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
