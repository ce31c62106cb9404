import { against, type BattleKinds } from '../../mgrs/battle/kinds';

/** Of functions that have no screens yet. */
export const battles: BattleKinds = {
  13: { title: against(1001473), back: 65 },
  17: { title: against(1001457), back: 46 },
  21: { title: against(1001490), back: 87 },
};
