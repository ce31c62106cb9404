/*
 * Shows the packs of gold that the 'Active' data offers and hands them to the list anew when a
 * followed message arrives. shop_recharge_sys builds on it through super.initWidget.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { main_recharge_unit } from './main_recharge_unit';

/** Gold for real money. */
export class recharge_sys extends view_base {
  svPacks!: ScrollView<main_recharge_unit>;

  override initWidget(): void {
    this.followState(() => this.showPacks(), 'MsgDoubleRechargeInfoRsp', 'MsgDoubleRechargeUpdate', 'UpdateActData');
    this.showPacks();
  }

  private showPacks(): void {
    // The entries are fetched again at each call, not kept, so that changed purchase counts reach
    // the cards.
    this.svPacks.showItem(kivra.DataMgr.getDataInst('Active').getFirstData());
  }
}

register(recharge_sys);
