import { against, type BattleKinds } from '../../../mgrs/battle/kinds';

export const battles: BattleKinds = {
  15: { title: against(1001386), land: 'pass-dusk', back: 36 },
};
