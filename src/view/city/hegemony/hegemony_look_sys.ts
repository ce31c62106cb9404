/*
 * Asks for the player's battles on opening and lists them once the answer arrives, with a notice
 * in case there are none.
 */
import type { WangZhe } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { hegemony_look_unit } from './hegemony_look_unit';

/** The player's latest battles in the hegemony. */
export class hegemony_look_sys extends view_base {
  vexaScoll!: ScrollView<hegemony_look_unit>;
  ndNone!: Node;

  override initWidget(): void {
    // An answer without a list counts as an empty one.
    this.addStateLister(({ list = [] }: Partial<WangZhe.MsgRankBattleLogRsp>) => {
      this.vexaScoll.showItem(list);
      this.ndNone.active = !list.length;
    }, 'MsgRankBattleLogRsp');
    // Follows the listener, because the list is taken from the answer itself and not read from the
    // store.
    kivra.Net.request(Proto_MAP.WangZhe.MsgRankBattleLogReq);
  }
}

register(hegemony_look_sys);
