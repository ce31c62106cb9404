import { tell } from '../../../helpers/tell';

const BATTLE_IS_OPEN = 1001429;
const NO_TRY_LEFT = 1001205;

/** Tells the player when another battle has not been seen to its end. */
export function isBattleOpen(): boolean {
  const isOpen = !!kivra.ViewMgr.getUIByName('battle_scene_sys');
  if (isOpen) tell(BATTLE_IS_OPEN);
  return isOpen;
}

/** Tells the player when no try is left. */
export function hasTries(left = 0): boolean {
  if (left <= 0) tell(NO_TRY_LEFT);
  return left > 0;
}
