/*
 * Asks for the log once when the view is set up and keeps the answer in `log`. Changing tabs
 * filters that copy and sends no further request.
 */
import type { Banquet } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import type { tab_bar } from '../../../kit/tab_bar';
import { view_base } from '../../view_base';
import type { banquet_log_unit } from './banquet_log_unit';

/** The player's own banquets, and those of others where a hero sat. */
export class banquet_log_sys extends view_base {
  tabs!: tab_bar;
  vwLogList!: ScrollView<banquet_log_unit>;
  ndEmpty!: Node;
  private log: Banquet.BanquetLog[] = [];

  override initWidget(): void {
    this.addStateLister(({ list = [] }: Banquet.MsgBanquetLogRsp) => {
      this.log = list;
      // Moves the index off all tabs, so that tab 0 isn't the current one when it is chosen, even
      // if it was open when the answer came.
      this.tabs.index = -1;
      this.tabs.choose(0);
    }, 'MsgBanquetLogRsp');
    kivra.Net.request(Proto_MAP.Banquet.MsgBanquetLogReq);
  }

  showTab(tab: number): void {
    // Status 0 belongs to the first tab and 1 to the second.
    const entries = this.log.filter(({ status }) => status === tab);
    this.vwLogList.showItem(entries);
    this.ndEmpty.active = !entries.length;
  }
}

register(banquet_log_sys);
