import { BUTTON } from '../../../../../content/names';
import { READY } from '../../../../global/rewards';
import { isBtnOpen } from '../../../../helpers/ways/gates';
import { canClaim } from '../../claimable';
import { setEveryDay } from '../welfare_pages';

const ACHIEVEMENT = 2;
export const getTaskRedPoint = (): boolean => kivra.TaskMgr.getTastByType(ACHIEVEMENT).some(({ canGet }) => canGet);

/** Today, or a missed day that can still be made up for. */
export const getSignRedPoint = (): boolean =>
  setEveryDay().some(({ status, signList }) => status === READY || (!status && signList.length));

export const getOnlineRedPoint = (): boolean => canClaim(kivra.NewStore.getData('onlineInfo').awdStatus);
export const getSevenPoint = (): boolean => canClaim(kivra.NewStore.getData('SevenDay').awdStatus);
export const getSevenDayPoint = (): boolean => canClaim(kivra.NewStore.getData('SevenSign').awdStatus);
export const getOfficeRankRedPoint = (): boolean => canClaim(kivra.NewStore.getData('OfficialRank').awdStatus);

export const getWelfarePageRedPoint = (): boolean =>
  getTaskRedPoint() || getSignRedPoint() || getSevenPoint() || getOnlineRedPoint();

/** A milestone, or else how many draws are left. */
export function luckDrawPoint(): boolean | number {
  const { rwdStatus, count = 0, costCount = 0, free = 0 } = kivra.NewStore.getData('LuckyInfo');
  if (!rwdStatus || !isBtnOpen(BUTTON.luckyDraw)) return false;
  return canClaim(rwdStatus) || count - costCount + free;
}
export const allDrawPoint = luckDrawPoint;

/** Of the tab at the lower end of the main screen. */
export const getWelfarePoint = (): boolean | number =>
  allDrawPoint() || getWelfarePageRedPoint() || getOfficeRankRedPoint();
