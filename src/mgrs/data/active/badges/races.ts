import { ACTIVITY, BUTTON, COUNTER } from '../../../../../content/names';
import { READY, TAKEN } from '../../../../global/rewards';
import { getOneTypeCount } from '../../../../helpers/things/counts';
import { isBtnOpen } from '../../../../helpers/ways/gates';
import { lastStage } from '../../../../helpers/ways/stages';

/** What the player has reached in a rush: a level, a stage, or points. */
export function getRushValue(actId: number): number {
  if (actId === ACTIVITY.levelRush) return kivra.DataMgr.getDataInst('Card').getMyHeroCardData()?.level ?? 0;
  return actId === ACTIVITY.stageRush ? lastStage() : (kivra.NewStore.getData('arenaInfo').point ?? 0);
}

/** A goal is reached, and its reward can still be claimed. */
function isRushWon(actId: number): boolean {
  if (!kivra.DataMgr.getDataInst('Active').isActivityShow(actId)) return false;
  const value = getRushValue(actId);
  const goals = kivra.NewStore.getData('firRewardInfo')[actId] ?? [];
  return goals.some(({ key = 0, state }) => state === READY || (state !== TAKEN && key <= value));
}

export const getLevelRedPoint = (): boolean => isRushWon(ACTIVITY.levelRush);
export const getPassRedPoint = (): boolean => isRushWon(ACTIVITY.stageRush);
export const getPointRedPoint = (): boolean => isRushWon(ACTIVITY.arenaRush);
export const getAllRushRedPoint = (): boolean =>
  [ACTIVITY.levelRush, ACTIVITY.stageRush, ACTIVITY.arenaRush].some(isRushWon);

/** Nobody has moved yet today: what is left after a sweep does not call any more. */
export function getExercisesRedPoint(): boolean {
  const tries = isBtnOpen(BUTTON.drill) && getOneTypeCount(COUNTER.drill);
  return !!tries && tries.today >= tries.todayall;
}
