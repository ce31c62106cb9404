/*
 * Lays out the page for a day's first payment: tier tabs with their marks, a card with sum, hint
 * and reward items, and the claim button and stamp. The nodes are bound to members of
 * recharge_dayFir_sys, which fills and toggles them.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import tier from '../recharge/recharge_btn_unit.prefab';
import { TabMarks } from '../recharge/tab_marks';
import { PaymentPage } from './payment_page';
import { recharge_dayFir_sys } from './recharge_dayFir_sys';

/**
 * Holds for the number itself; the view puts the unit behind it in a smaller size through markup
 * in the same string.
 */
const SUM = {
  font: 'body',
  fontSize: 100,
  bold: 900,
  color: '#ffd23c',
  outline: { width: 6, color: 0x8e1d1d },
} as const;

/**
 * The claim button covers the same corner as the recharge button of PaymentPage (right 22, bottom
 * 20, 242 by 80), so the view must show at most one of them. Three tabs of 216 with two gaps of 8
 * fill the 664 of the list, one for each of the three marks.
 */
export default prefab(recharge_dayFir_sys, ui => (
  <PaymentPage title="每日首充" time={ui.time} paid={ui.txtPaid} btnRecharge={ui.btnRecharge} ui={ui}>
    <List bind={ui.vwTier} item={tier} horizontal spacing={8} width={664} height={76} top={166} centerX={0} />
    <TabMarks marks={[0, 1, 2].map(place => ui.ndMarks[place])} top={166} />
    <node frame="row" width={664} top={256} bottom={120} centerX={0}>
      <rich bind={ui.rtSum} top={50} centerX={0} {...SUM} />
      <label bind={ui.txtHint} top={196} centerX={0} {...look.body} />
      <ItemRow bind={ui.rewards} named top={264} centerX={0} />
    </node>
    <TextButton text="领取" node={ui.btnGet} right={22} bottom={20} width={242} height={80} click={ui.didClickGet} />
    <Stamp kind="got" node={ui.ndGot} right={40} bottom={20} />
  </PaymentPage>
));
