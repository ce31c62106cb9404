import type { RedPacket } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import type { tab_bar } from '../../../kit/tab_bar';
import { view_base } from '../../view_base';
import type { common_redpack_unit } from './common_redpack_unit';

const NO_LEGION = 1001242;

/** Red packets for everybody, and those for the own legion. */
export class common_redpack_sys extends view_base {
  tabs!: tab_bar;
  svPackets!: ScrollView<common_redpack_unit>;
  ndEmpty!: Node;

  override initWidget(): void {
    this.followState(
      () => this.showPackets(),
      'MsgRedPacketInfoRsp',
      'MsgSendRedPacketRsp',
      'MsgRemoveRedPacketRsp',
      'MsgRobRoleRPRsp',
    );
    this.addStateLister(won => this.showWon(won), 'MsgRobRoleRPRsp');
    this.tabs.choose(0);
    // those of another legion, after a change
    kivra.Net.request(Proto_MAP.RedPacket.MsgRedPacketInfoReq);
  }

  didChoose(tab: number): void {
    if (tab && !kivra.NewStore.getData('roleInfo').roleData?.aid) {
      tell(NO_LEGION);
      this.tabs.choose(0);
    } else this.showPackets();
  }

  /** The tabs are in the order of the types, from 1. */
  private showPackets(): void {
    const { list = [] } = kivra.NewStore.getData('RedPacket');
    const packets = list.filter(({ type }) => type === this.tabs.index + 1);
    this.svPackets.showItem(packets);
    this.ndEmpty.active = !packets.length;
  }

  private showWon(won: RedPacket.MsgRobRoleRPRsp): void {
    kivra.ViewMgr.showUI('common_redpack_pop', null, 0, won);
  }
}

register(common_redpack_sys);
