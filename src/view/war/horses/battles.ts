/*
 * Describes the horse battle: its title and the view behind it.
 */
import { BATTLE, VIEW } from '../../../../content/names';
import { against, type BattleKinds } from '../../../mgrs/battle/kinds';

export const battles: BattleKinds = {
  [BATTLE.horses]: { title: against(1001473), back: VIEW.horses },
};
