import type { AllianceOreWar } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { legion_minlog_unit } from './legion_minlog_unit';

/** What the own legion has fought for lately, the latest first. */
export class legion_minlog_sys extends view_base {
  svFights!: ScrollView<legion_minlog_unit>;
  ndNone!: Node;

  override initWidget(): void {
    this.addStateLister(({ list = [] }: Partial<AllianceOreWar.MsgLogDataRsp>) => {
      this.svFights.showItem(list.toReversed());
      this.ndNone.active = !list.length;
    }, 'MsgLogDataRsp');
    kivra.Net.request(Proto_MAP.AllianceOreWar.MsgLogDataReq);
  }
}

register(legion_minlog_sys);
