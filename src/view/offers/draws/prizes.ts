import type { Common } from '../../../../content/made/messages';

/** Tells what a draw has brought, once its light has stopped. */
export function showPrizes(list: Common.Reward[]): void {
  kivra.ViewMgr.showRewardGet(list);
  kivra.ViewMgr.showBuyMallSuccTips({ list });
}
