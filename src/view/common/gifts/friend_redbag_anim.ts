import { delay, forever, type Node, register, rotateTo, sequence } from '../../../engine';
import { view_base } from '../../view_base';

/** A red packet is out: a tap opens it. */
export class friend_redbag_anim extends view_base {
  ndPacket!: Node;

  override initWidget(): void {
    this.ndPacket.runAction(forever(sequence(rotateTo(0.08, 8), rotateTo(0.16, -8), rotateTo(0.08, 0), delay(0.6))));
  }

  didClickPacket(): void {
    this.close();
    kivra.ViewMgr.showUI('common_redpack_sys');
  }
}

register(friend_redbag_anim);
