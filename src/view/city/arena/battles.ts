import { BATTLE, VIEW } from '../../../../content/names';
import { against, type BattleKinds } from '../../../mgrs/battle/kinds';
import { climbed } from './places';

export const battles: BattleKinds = {
  [BATTLE.arena]: { title: against(1001472), land: 'wall-autumn', climbed, back: VIEW.arena },
};
