import { errorText } from '../../helpers/texts/errors';
import type { Reducers } from '../../newReducer';
import { keepIn, merge } from '../shared/slices';

/** The account has signed in somewhere else. */
const SIGNED_IN_ELSEWHERE = 7;
const RECONNECT_Z = 999;

/** Leads back to the login screen, and says why. */
function leaveToOtherLogin(): void {
  globalThis.IsOtherLogin = true;
  kivra.Game.reconnect();
  kivra.ViewMgr.showWith('login_reconnect_pop', view => view.setData({ type: 3 }), RECONNECT_Z);
}

export const System: Reducers<'System'> = {
  MsgError(old: object, message) {
    const text = errorText(message);
    if (text) kivra.ViewMgr.showTips(`<color = red>${text}</color>`);
    if (message.errorId === SIGNED_IN_ELSEWHERE) leaveToOtherLogin();
    return merge(old, message);
  },

  MsgPlatformRewardListRsp: keepIn('platformGiftList'),
};
