import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { createWorld } from '../server/world';
import { launch, openPage } from './browser';

const START_PAGE = 'login';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: { wait: { type: 'string', default: '500' }, out: { type: 'string' } },
});
const [name = START_PAGE] = positionals;
const path = values.out ?? `shots/${name}.png`;

const dataDir = await mkdtemp(join(tmpdir(), 'shot-'));
const world = await createWorld({ dataDir });
const browser = await launch();
try {
  // the development page opens the view with sample data, or shows that sheet of the kit
  const query = name === START_PAGE ? '' : `&kit=${name}`;
  const { page, problems } = await openPage(browser, `${world.url}/?uid=shot${query}`);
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
