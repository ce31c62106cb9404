import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { welfare_day_unit } from './welfare_day_unit';

/** Rewards of the first seven days. */
export class task_every_sys extends view_base {
  svRewards!: ScrollView<welfare_day_unit>;

  override initWidget(): void {
    const show = () => this.svRewards.showItem(kivra.DataMgr.getDataInst('Active').getSevenData() ?? []);
    for (const name of ['MsgSevenLoginInfoUpdate', 'MsgSevenLoginRwdRsp', 'UpdateActData']) {
      this.addStateLister(show, name);
    }
    show();
  }
}

register(task_every_sys);
