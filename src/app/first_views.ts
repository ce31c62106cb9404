// What nearly every visit shows before the game: it comes with the first files, not when it is asked for.
import './game.prefab';
import '../view/common/dialogs/common_alert6_pop.prefab';
import '../view/common/tips/broadcast_unit.prefab';
import '../view/start/account/login_agreement_sys.prefab';
import '../view/start/account/login_GongG_pop.prefab';
import '../view/start/login/loading_login_sys.prefab';
import '../view/start/login/login_reconnect_pop.prefab';
import '../view/start/login/login_scenery.prefab';
