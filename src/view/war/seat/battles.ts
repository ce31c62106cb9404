import { BATTLE } from '../../../../content/names';
import type { BattleKinds } from '../../../mgrs/battle/kinds';

/** Both are named after their city. */
const title = () => ({ place: ProName });

/** The map of the war lies over the city, which need not be drawn. */
function back(): void {
  if (kivra.ViewMgr.isUIExit('fight_main_sys')) kivra.ViewMgr.hideUI('city_scene_sys');
}

export const battles: BattleKinds = {
  [BATTLE.cityOwner]: { title, back },
  [BATTLE.siege]: { title, back },
};
