import { expect, it, vi } from 'vitest';
import type { ViewNumber } from '../content/tables/forms';
import buttons from '../content/tables/main/buttonsort.json';
import type { ButtonsortRow } from '../content/tables/main/guide.rows';
import { openPage } from '../tools/browser';
import { signIn } from '../tools/player';
import { useBrowser } from './browser';
import { startRole } from './role';
import { useWorld } from './world';

const ACCOUNT = 'zhoutai';
/** What a free player has reached in a month. */
const MONTH = ['zerorefresh 29', 'setpass 199', 'setrolelv 120', 'additem 1 5000'];
/** Gear opens from the hero who wears it; the others number the pages of a tab. */
const NO_VIEWS = [1, 8, 11, 14, 15, 16, 17, 18, 22];
const PAGES = 2;
const stage = useWorld({ testers: [ACCOUNT] });
vi.setConfig({ testTimeout: 300_000 });
const web = useBrowser(stage);

const functions = Object.values(buttons as unknown as Record<string, ButtonsortRow>).filter(
  ({ openType, activityId, posType }) => openType && !activityId && posType !== PAGES,
);

/** Opens the view of a number, waits until it is there, and closes it. Gives its name; that of the main screen if none came. */
async function visit(view: number): Promise<string | undefined> {
  const pause = () => new Promise(done => setTimeout(done, 100));
  kivra.CodeBase.openDesignatedUI(view as ViewNumber);
  await pause();
  for (let waits = 0; SHOWLOADCIRCLE && waits < 50; waits++) await pause();
  const name = kivra.ViewMgr.topUI()?.name;
  kivra.ViewMgr.closeAllUI();
  return name;
}

it('opens every function to a role of thirty days, without an error', async () => {
  const role = await startRole(stage.world, ACCOUNT);
  for (const line of MONTH) await role.command(line);
  role.leave();
  const { page, problems } = await openPage(web.browser, `${stage.world.url}/?uid=${ACCOUNT}`, {
    CloseAgreement: true,
  });
  await signIn(page);
  const opened = new Set<string | undefined>();
  for (const view of new Set(functions.map(({ type = 0 }) => type))) {
    if (!view || NO_VIEWS.includes(view)) continue;
    opened.add(await page.evaluate(visit, view));
    expect(problems, `view ${view}`).toEqual([]);
  }
  expect(opened.size).toBeGreaterThan(25);
});
