import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { view_base } from '../../view_base';
import type { legion_rank_unit } from './legion_rank_unit';
import { rankedLegions } from './legions';

/** All legions of the server by their levels. */
export class legion_rank_sys extends view_base {
  svLegions!: ScrollView<legion_rank_unit>;

  override initWidget(): void {
    const show = () => this.svLegions.showItem(rankedLegions());
    this.followState(show, 'MsgAllianceListUpdate', 'MsgRoleAttrUpdate');
    show();
  }
}

register(legion_rank_sys);
