/*
 * Gives the ore robbery its battle title, landscape and view to go back to.
 */
import { BATTLE, VIEW } from '../../../../content/names';
import { type BattleKinds, kindAndName } from '../../../mgrs/battle/kinds';

export const battles: BattleKinds = {
  [BATTLE.oreRobbery]: { title: kindAndName(1001270), land: 'pass-desert', back: VIEW.oreInList },
};
