import { BATTLE, BUTTON } from '../../../content/names';
import { type BattleKinds, functionName } from '../../mgrs/battle/kinds';

/** Of a function that has no screens yet. */
export const battles: BattleKinds = {
  [BATTLE.endlessTrial]: { title: () => ({ kind: functionName(BUTTON.endlessTrial) }) },
};
