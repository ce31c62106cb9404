import { BUTTON } from '../../../../../content/names';
import { READY } from '../../../../global/rewards';
import { isBtnOpen } from '../../../../helpers/ways/gates';
import { canClaim } from '../../claimable';
import { setEveryDay } from '../welfare_pages';
import { getRecPoint, getSpeRecPoint } from './recharge';

const ACHIEVEMENT = 2;
export const getTaskRedPoint = (): boolean => kivra.TaskMgr.getTastByType(ACHIEVEMENT).some(({ canGet }) => canGet);

/** A missed day is made up for with gold: it calls nobody. */
export const getSignRedPoint = (): boolean => setEveryDay().some(({ status }) => status === READY);

export const getOnlineRedPoint = (): boolean => canClaim(kivra.NewStore.getData('onlineInfo').awdStatus);
export const getSevenPoint = (): boolean => canClaim(kivra.NewStore.getData('SevenDay').awdStatus);
export const getSevenDayPoint = (): boolean => canClaim(kivra.NewStore.getData('SevenSign').awdStatus);
export const getOfficeRankRedPoint = (): boolean => canClaim(kivra.NewStore.getData('OfficialRank').awdStatus);

/** Pages with their own buttons, which may still be closed. */
const PAGES: [button: number, calls: () => boolean][] = [
  [BUTTON.achievements, getTaskRedPoint],
  [BUTTON.signIn, getSignRedPoint],
  [BUTTON.sevenDays, getSevenPoint],
  [BUTTON.online, getOnlineRedPoint],
];
export const getWelfarePageRedPoint = (): boolean => PAGES.some(([button, calls]) => isBtnOpen(button) && calls());

/** A milestone, or else how many draws are left. */
export function luckDrawPoint(): boolean | number {
  const { rwdStatus, count = 0, costCount = 0, free = 0 } = kivra.NewStore.getData('LuckyInfo');
  if (!rwdStatus || !isBtnOpen(BUTTON.luckyDraw)) return false;
  return canClaim(rwdStatus) || count - costCount + free;
}
export const allDrawPoint = luckDrawPoint;

/** Of the tab at the lower end of the main screen. */
export const getWelfarePoint = (): boolean | number =>
  allDrawPoint() || getWelfarePageRedPoint() || getOfficeRankRedPoint() || getRecPoint() || getSpeRecPoint();
