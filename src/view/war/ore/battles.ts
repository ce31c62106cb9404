import { BATTLE, VIEW } from '../../../../content/names';
import { type BattleKinds, kindAndBrackets, kindAndName, releaseRewards } from '../../../mgrs/battle/kinds';

const interception = { title: kindAndBrackets(1001495) };

export const battles: BattleKinds = {
  [BATTLE.oreRobbery]: { title: kindAndName(1001270), land: 'pass-desert', back: VIEW.oreInList },
  [BATTLE.robbery]: { ...interception, ended: releaseRewards },
  [BATTLE.expulsion]: interception,
};
