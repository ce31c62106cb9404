/*
 * Fills the shared payment page with one list of reward rows. The list stops 112 above the bottom,
 * clear of the recharge button, which reaches up to 100.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { PaymentPage } from './payment_page';
import row from './recharge_one_unit.prefab';
import { recharge_seven_sys } from './recharge_seven_sys';

export default prefab(recharge_seven_sys, ui => (
  <PaymentPage title="连续充值" time={ui.time} paid={ui.txtPaid} btnRecharge={ui.btnRecharge} ui={ui}>
    <List bind={ui.svRewards} item={row} spacing={8} width={664} top={158} bottom={112} centerX={0} />
  </PaymentPage>
));
