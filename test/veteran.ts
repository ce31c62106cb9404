import type { ViewNumber } from '../content/tables/forms';
import buttons from '../content/tables/main/buttonsort.json';
import type { ButtonsortRow } from '../content/tables/main/guide.rows';
import { startRole } from './role';

/** What a free player has reached in a month. */
const MONTH = ['zerorefresh 29', 'setpass 199', 'setrolelv 120', 'additem 1 5000'];
/** Gear opens from the hero who wears it; the others number the pages of a tab. */
const NO_VIEWS = [1, 8, 11, 14, 15, 16, 17, 18, 22];
const PAGES = 2;

/** Makes a role of thirty days, for an account that may give test commands. */
export async function makeVeteran(world: { url: string }, account: string): Promise<void> {
  const role = await startRole(world, account);
  for (const line of MONTH) await role.command(line);
  role.leave();
}

const functions = Object.values(buttons as unknown as Record<string, ButtonsortRow>).filter(
  ({ openType, activityId, posType }) => openType && !activityId && posType !== PAGES,
);

/** The numbers of the views that functions open. */
export const functionViews = [...new Set(functions.map(({ type = 0 }) => type))].filter(
  view => view && !NO_VIEWS.includes(view),
) as ViewNumber[];
