import { BATTLE, VIEW } from '../../../content/names';
import { against, type BattleKinds } from '../../mgrs/battle/kinds';

/** Of functions that have no screens yet. */
export const battles: BattleKinds = {
  [BATTLE.overlord]: { title: against(1001490), back: VIEW.overlords },
};
