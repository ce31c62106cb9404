import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { createWorld } from '../server/world/world';
import { launch, openPage } from './browser';
import { startPlaying, tap } from './player';

// npm run shot -- VIEW            a view with sample data, or a sheet of the kit
// npm run shot -- game STEP…      a new role in the game: a step is a text to tap on, or =code for the page
const START_PAGE = 'login';
const GAME = 'game';
const ACCOUNT = 'shot';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { wait: { type: 'string', default: '500' }, out: { type: 'string' } },
});
const [name = START_PAGE, ...steps] = positionals;
const path = values.out ?? `shots/${name}.png`;

const dataDir = await mkdtemp(join(tmpdir(), 'shot-'));
const world = await createWorld({ dataDir, testers: [ACCOUNT] });
const browser = await launch();
try {
  // the development page opens the view with sample data, or shows that sheet of the kit
  const query = [START_PAGE, GAME].includes(name) ? '' : `&kit=${name}`;
  const { page, problems } = await openPage(browser, `${world.url}/?uid=${ACCOUNT}${query}`);
  if (name === GAME) await startPlaying(page);
  for (const step of steps) await (step.startsWith('=') ? page.evaluate(step.slice(1)) : tap(page, step));
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(Number(values.wait));
  await page.screenshot({ path });
  console.log(path);
  for (const problem of problems) console.error(problem);
} finally {
  await browser.close();
  world.close();
  await rm(dataDir, { recursive: true });
}
