import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { getServTime } from '../../../helpers/time';
import { view_base } from '../../view_base';
import type { main_welfare_unit } from './main_welfare_unit';

/** Rewards for the time online on this day. */
export class task_day_sys extends view_base {
  svRewards!: ScrollView<main_welfare_unit>;
  /** The second in which the day's time online would have begun without a pause. */
  private since = 0;

  override initWidget(): void {
    this.addStateLister(({ time }) => {
      this.since = getServTime() - time;
      this.show();
    }, 'MsgOnLineInfoRsp');
    this.addStateLister(() => this.show(), 'MsgOnLineRwdRsp');
    kivra.Net.request(Proto_MAP.Activity.MsgOnLineInfoReq);
  }

  private show(): void {
    const rows = kivra.DataMgr.getDataInst('Active').getonlineData();
    this.svRewards.showItem(rows.map(row => ({ ...row, since: this.since })));
  }
}

register(task_day_sys);
