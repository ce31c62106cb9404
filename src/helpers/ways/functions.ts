import { BUTTON, VIEW } from '../../../content/names';
import type { ViewNumber } from '../../../content/tables/forms';
import type { ButtonsortRow } from '../../../content/tables/main/guide.rows';
import { BotUI, BotUINum, TaskViewNum, type ViewId } from '../../global/views';
import { Config } from '../../tables/config';
import { rowWith } from '../../tables/row_with';
import { isBtnOpen, showBtnOpenTips } from './gates';
import { openDesignatedUI } from './navigation';

/** Functions that begin in another view than their own: gear is raised once a piece was chosen, contests are pages. */
const BEGINNINGS: Record<number, ViewId | undefined> = {
  [BUTTON.equipment]: VIEW.heroes,
  [BUTTON.ornaments]: VIEW.heroes,
  [BUTTON.silkBags]: VIEW.heroes,
  [BUTTON.mounts]: VIEW.heroes,
  [BUTTON.weapons]: VIEW.heroes,
  [BUTTON.ladder]: VIEW.contests,
  [BUTTON.tournament]: VIEW.tournament,
  [BUTTON.hegemony]: VIEW.hegemony,
};
/** `posType` of the groups of the welfare hub: their buttons number its pages, and not views. */
const WELFARE = 2;

/** The function whose screen has a page for this one. */
export const groupOf = (btnId: number): ButtonsortRow | undefined =>
  Object.values(Config('buttonsort') ?? {}).find(({ buttonid }) => buttonid?.includes(btnId));

/** The view behind a function's button; none while nothing belongs to it. */
export function viewOf(btnId: number): ViewId | ViewNumber | undefined {
  const { posType, type } = groupOf(btnId) ?? Config('buttonsort')?.[btnId] ?? {};
  return posType === WELFARE ? VIEW.welfare : (BEGINNINGS[btnId] ?? type);
}

/** Opens a function by its button with all that its view needs, or tells the player why not. */
export function openFunction(btnId: number, openData?: object): void {
  const { ViewMgr } = kivra;
  const view = viewOf(btnId);
  const { viewName = '', btnId: gate } = TaskViewNum[view ?? 0] ?? {};
  const isOpen = isBtnOpen(btnId);
  // views with a gate of their own know better words
  if (!isOpen && !gate) {
    showBtnOpenTips(btnId);
    return;
  }
  const buildId = rowWith('maincityarr', { buttonid: btnId })?.buildid;
  const needed = { ...(buildId && { buildId }), ...(groupOf(btnId) && { page: btnId }) };
  // one that is open would hear nothing of another building or page
  if (isOpen && view !== VIEW.city) ViewMgr.closeUI<string>(viewName);
  openDesignatedUI(view, { ...openData, ...needed });
  // what leaves the bottom bar in sight lies behind all other screens, but before the way to it
  const isBehind = view && (view === VIEW.city || BotUINum.includes(view));
  const ways = view === VIEW.city ? [] : BotUI;
  if (isBehind && ViewMgr.isUIExit<string>(viewName)) ViewMgr.closeAllUI([viewName, ...ways]);
}
