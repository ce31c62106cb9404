import { BATTLE, BUTTON } from '../../../../content/names';
import { type BattleKinds, functionName } from '../../../mgrs/battle/kinds';

export const battles: BattleKinds = {
  [BATTLE.endlessTrial]: { title: () => ({ kind: functionName(BUTTON.endlessTrial) }), land: 'river-night' },
};
