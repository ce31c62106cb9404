/*
 * Describes the drill's battle: its title, its land and the view it leads back to.
 */
import { BATTLE, VIEW } from '../../../../content/names';
import { against, type BattleKinds } from '../../../mgrs/battle/kinds';

export const battles: BattleKinds = {
  [BATTLE.drill]: { title: against(1001457), land: 'camp-dusk', back: VIEW.drill },
};
