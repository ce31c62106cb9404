import { Battle } from '../../../global/battle';
import { type BattleKinds, kindAndBrackets, kindAndName, releaseRewards } from '../../../mgrs/battle/kinds';

const interception = { title: kindAndBrackets(1001495) };

export const battles: BattleKinds = {
  10: { title: kindAndName(1001270), land: 'pass-desert', back: 55 },
  [Battle.robbery]: { ...interception, ended: releaseRewards },
  20: interception,
};
