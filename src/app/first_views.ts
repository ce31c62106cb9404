// What nearly every visit shows before the game: it comes with the first files, not when it is asked for.
import { keepPrefabs } from '../core/prefabs';
import common_alert6_pop from '../view/common/dialogs/common_alert6_pop.prefab';
import broadcast_unit from '../view/common/tips/broadcast_unit.prefab';
import login_agreement_sys from '../view/start/account/login_agreement_sys.prefab';
import login_GongG_pop from '../view/start/account/login_GongG_pop.prefab';
import loading_login_sys from '../view/start/login/loading_login_sys.prefab';
import login_reconnect_pop from '../view/start/login/login_reconnect_pop.prefab';
import login_scenery from '../view/start/login/login_scenery.prefab';
import game from './game.prefab';

export const firstViews = [
  game,
  common_alert6_pop,
  broadcast_unit,
  login_agreement_sys,
  login_GongG_pop,
  loading_login_sys,
  login_reconnect_pop,
  login_scenery,
];
keepPrefabs(firstViews);
