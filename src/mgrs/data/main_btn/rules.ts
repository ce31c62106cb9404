import { BUTTON } from '../../../../content/names';
import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { PLAY_TIME_BUTTON } from '../../../helpers/play_time';
import { getServTime } from '../../../helpers/time';
import { FESTIVALS, festivalScreen } from '../../../helpers/ways/festivals';

/** Whether a button exists on this client at all. */
export function isShown({ id, platform, screen, activityId }: ButtonsortRow): boolean {
  if (id === PLAY_TIME_BUTTON && !activityId) return !!GameLimit;
  if (globalThis.ShowAllBtn) return true;
  if (platform) return platform.some(each => String(each) === PLANTFORM) && kivra.SdkMgr.isShowBtn(id);
  return !(globalThis.HideRecBtn && screen);
}

const isUnclaimed = (status: number) => status < TAKEN;

/** What activity buttons ask beside their activity: that something is left to do. */
export const extraRules: Record<number, (() => boolean) | undefined> = {
  /** First recharge: a reward that is not claimed. */
  [BUTTON.firstRecharge]: () => !!kivra.NewStore.getData('newRechargeInfo').rechargeInfo?.status?.some(isUnclaimed),

  /** Adventures: an offer that can be bought or claimed. */
  [BUTTON.adventures]: () => {
    const now = getServTime();
    const { list = [] } = kivra.NewStore.getData('adventrueInfo');
    return list.some(({ expire, status, count, limitBuy }) => {
      if (expire <= now) return false;
      return status === WAITING ? count < limitBuy : status === READY && count <= limitBuy;
    });
  },

  /** Seven days of signing in: a day that is not claimed. */
  [BUTTON.sevenSigns]: () => !!kivra.NewStore.getData('SevenSign').awdStatus?.some(isUnclaimed),

  /** Festivals share their activities: that this is the one. */
  ...Object.fromEntries(FESTIVALS.map(id => [id, () => festivalScreen() === id])),
};
