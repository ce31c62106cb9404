/*
 * Gives pass battles their title, their landscape and the view to return to.
 */
import { BATTLE, VIEW } from '../../../../content/names';
import { against, type BattleKinds } from '../../../mgrs/battle/kinds';

export const battles: BattleKinds = {
  [BATTLE.passes]: { title: against(1001386), land: 'pass-dusk', back: VIEW.passes },
};
