import type { RedPacket } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { refuse } from '../../../helpers/tell';
import type { countdown } from '../../../kit/controls/countdown';
import { SHORT } from '../../../kit/text';

/** How a packet looks by its `status`. */
const LOOKS = [
  { frame: 'packet', state: '', color: SHORT },
  { frame: 'packet-got', state: '已抢到', color: SHORT },
  { frame: 'packet-off', state: '已抢完', color: '#7a5f5c' },
];
const OPEN = 0;

/** A red packet: a tap takes a part of it, while there is one. */
export class common_redpack_unit extends BaseComponent {
  spPacket!: Sprite;
  ndSeal!: Node;
  ndStrip!: Node;
  lbState!: Label;
  lbName!: Label;
  time!: countdown;
  private packet!: RedPacket.Packet;

  initData(_index: number, packet: RedPacket.Packet): void {
    this.packet = packet;
    const { name, status = OPEN, expired } = packet;
    const { frame, state, color } = LOOKS[status];
    this.spPacket.spriteFrame = frameByName(frame);
    this.ndSeal.active = status === OPEN;
    this.ndStrip.active = status !== OPEN;
    this.lbState.string = state;
    this.lbState.node.color = color;
    this.lbName.string = name;
    this.time.countTo(expired);
  }

  didClick(): void {
    const { id, roleId, uid, status = OPEN } = this.packet;
    if (status === OPEN) kivra.Net.request(Proto_MAP.RedPacket.MsgRobRoleRPReq, { id, roleId, uid });
    else refuse(LOOKS[status].state);
  }
}

register(common_redpack_unit);
