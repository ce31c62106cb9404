import { expect, it } from 'vitest';
import { DRILL_CELLS } from '../content/rules/drill_map';
import { strengthen } from '../server/game/heroes/strength';
import { closeNotices, see, signIn, tap } from '../tools/player';
import { MIGHT } from './might';
import { useClient } from './page';
import { useWorld } from './world';

const TESTER = '张郃';
const stage = useWorld({ testers: [TESTER] });
const { page, problems } = useClient(stage, TESTER, ['setpass 112']);

strengthen(() => MIGHT);

/** The middle of the map on the screen, and how far its cells are apart. */
const MAP = { x: 360, y: 654, across: 131, down: 92, row: 4 };
const FIGHT = { x: 360, y: 260 };
/** Seconds in which the hero arrives, and what he finds shows. */
const WALK = 1.2;

async function tapCell(gridId: number): Promise<void> {
  const { row, x } = DRILL_CELLS[gridId - 1];
  await page.mouse.click(MAP.x + MAP.across * x, MAP.y + MAP.down * (MAP.row - row));
  await page.waitForTimeout(1000 * WALK);
}

const isShown = (view: string) => `kivra.ViewMgr.isUIShow("${view}")`;

it('leads over what lies on the way to a boss, and back to the map from the battle', async () => {
  await signIn(page);
  await page.evaluate(() => kivra.ViewMgr.showUI('city_exercises_sys'));
  await tap(page, '演武');
  await see(page, '30/30');
  // a map that still opens does not hear the first tap
  await page.waitForTimeout(1000 * WALK);
  await tapCell(3);
  await closeNotices(page);
  await tapCell(6);
  await page.waitForFunction(isShown('city_center4_pop'));
  await page.waitForTimeout(1000 * WALK);
  await page.mouse.click(FIGHT.x, FIGHT.y);
  await page.waitForFunction(isShown('battle_scene_sys'));
  while (!(await page.evaluate(isShown('city_exercises_sys')))) await page.waitForTimeout(300);
  await see(page, '0%');
  await see(page, '28/30');
  expect(problems).toEqual([]);
});
