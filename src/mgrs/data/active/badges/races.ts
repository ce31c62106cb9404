import { ACTIVITY, BUTTON, COUNTER } from '../../../../../content/names';
import { READY } from '../../../../global/rewards';
import { getOneTypeCount } from '../../../../helpers/things/counts';
import { isTimeStampEffective } from '../../../../helpers/time';
import { isBtnOpen } from '../../../../helpers/ways/gates';

/** A race has a reward to claim, until it is over. */
function isRaceWon(actId: number): boolean {
  const end = kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(actId);
  if (!end || !isTimeStampEffective(end)) return false;
  return !!kivra.NewStore.getData('firRewardInfo')[actId]?.some(({ state }) => state === READY);
}

export const getLevelRedPoint = (): boolean => isRaceWon(ACTIVITY.levelRush);
export const getPassRedPoint = (): boolean => isRaceWon(ACTIVITY.stageRush);
export const getPointRedPoint = (): boolean => isRaceWon(ACTIVITY.arenaRush);
export const getAllRushRedPoint = (): boolean =>
  [ACTIVITY.levelRush, ACTIVITY.stageRush, ACTIVITY.arenaRush].some(isRaceWon);

/** Nobody has moved yet today: what is left after a sweep does not call any more. */
export function getExercisesRedPoint(): boolean {
  const tries = isBtnOpen(BUTTON.drill) && getOneTypeCount(COUNTER.drill);
  return !!tries && tries.today >= tries.todayall;
}
