import { escapeMarkup } from '../../engine';
import { getErrTxt } from '../../helpers/data';
import { formatString, unquoted } from '../../helpers/texts/text';
import type { Reducers } from '../../newReducer';
import { keepIn, merge } from '../shared/slices';

/** The account has signed in somewhere else. */
const SIGNED_IN_ELSEWHERE = 7;
const RECONNECT_Z = 999;

/** Tells the player what the server refused. While the texts of errors are missing nothing is shown. */
function showError(id: number, values: readonly string[] = []): void {
  const { ViewMgr } = kivra;
  const content = getErrTxt(id);
  if (content === undefined) return;
  // players write some of the values
  const text = content ? formatString(unquoted(content), values.map(escapeMarkup)) : `错误码: ${id}`;
  ViewMgr.showTips(`<color = red>${text}</color>`);
}

/** Leads back to the login screen, and says why. */
function leaveToOtherLogin(): void {
  globalThis.IsOtherLogin = true;
  kivra.Game.reconnect();
  kivra.ViewMgr.showWith('login_reconnect_pop', view => view.setData({ type: 3 }), RECONNECT_Z);
}

export const System: Reducers<'System'> = {
  MsgError(old: object, message) {
    showError(message.errorId, message.args);
    if (message.errorId === SIGNED_IN_ELSEWHERE) leaveToOtherLogin();
    return merge(old, message);
  },

  MsgPlatformRewardListRsp: keepIn('platformGiftList'),
};
