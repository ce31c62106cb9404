import { ACTIVITY, BUTTON } from '../../../../../content/names';
import { READY } from '../../../../global/rewards';
import { getOneTypeCount } from '../../../../helpers/things/counts';
import { isTimeStampEffective } from '../../../../helpers/time';
import { isBtnOpen } from '../../../../helpers/ways/gates';

const EXERCISES = { button: BUTTON.drill, counter: 19 };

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

/** Nothing has to come back before the next exercise. */
export function getExercisesRedPoint(): boolean {
  const tries = isBtnOpen(EXERCISES.button) && getOneTypeCount(EXERCISES.counter);
  return !!tries && !(tries.nextcount && tries.today < tries.todayall);
}
