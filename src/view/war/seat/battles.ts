import { BATTLE } from '../../../../content/names';
import type { BattleKinds } from '../../../mgrs/battle/kinds';

/** Both are named after their city. */
const title = () => ({ place: ProName });

export const battles: BattleKinds = {
  [BATTLE.cityOwner]: { title },
  [BATTLE.siege]: { title },
};
