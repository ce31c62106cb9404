import { READY } from '../../../../global/rewards';
import { getOneTypeCount } from '../../../../helpers/things/counts';
import { isTimeStampEffective } from '../../../../helpers/time';
import { isBtnOpen } from '../../../../helpers/ways/gates';

const [BY_LEVEL, BY_STAGE, BY_POINTS] = [10154, 10155, 10156];
const EXERCISES = { button: 1026, counter: 19 };

/** A race has a reward to claim, until it is over. */
function isRaceWon(actId: number): boolean {
  const end = kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(actId);
  if (!end || !isTimeStampEffective(end)) return false;
  return !!kivra.NewStore.getData('firRewardInfo')[actId]?.some(({ state }) => state === READY);
}

export const getLevelRedPoint = (): boolean => isRaceWon(BY_LEVEL);
export const getPassRedPoint = (): boolean => isRaceWon(BY_STAGE);
export const getPointRedPoint = (): boolean => isRaceWon(BY_POINTS);
export const getAllRushRedPoint = (): boolean => [BY_LEVEL, BY_STAGE, BY_POINTS].some(isRaceWon);

/** Nothing has to come back before the next exercise. */
export function getExercisesRedPoint(): boolean {
  const tries = isBtnOpen(EXERCISES.button) && getOneTypeCount(EXERCISES.counter);
  return !!tries && !(tries.nextcount && tries.today < tries.todayall);
}
