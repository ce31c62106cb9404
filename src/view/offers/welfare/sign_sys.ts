/*
 * Fills the grid with the month's days from the `Active` data, at opening and again on the
 * messages it follows.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { main_sign_unit } from './main_sign_unit';

/** The days of this month: who is there signs in. */
export class sign_sys extends view_base {
  svDays!: ScrollView<main_sign_unit>;

  override initWidget(): void {
    // Added before the listener that shows the days, so the report precedes the new display.
    this.addStateLister(() => kivra.SdkMgr.reportSignin(), 'MsgSignRwdRsp');
    const show = () => this.svDays.showItem(kivra.DataMgr.getDataInst('Active').setEveryDay());
    this.followState(show, 'MsgSignInfoRsp', 'MsgSignRwdRsp', 'MsgSignRwdUpdate', 'UpdateActData');
    show();
  }
}

register(sign_sys);
