import { against, type BattleKinds } from '../../../mgrs/battle/kinds';
import { climbed } from './places';

export const battles: BattleKinds = {
  16: { title: against(1001472), land: 'wall-autumn', climbed, back: 47 },
};
