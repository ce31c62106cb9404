import { call, delay, fadeTo, moveTo, type Node, parallel, register, scaleTo, sequence } from '../../../engine';
import { view_base } from '../../view_base';

const [GROWS, STAYS, FLIES] = [0.25, 1.6, 0.5];
/** Where the bag hangs on the main screen, from the middle. */
const BAG = { x: 292, y: -243, scale: 0.4 };

/** A red packet is out: it flies to the bag in which it can be found. A tap opens that at once. */
export class friend_redbag_anim extends view_base {
  ndPacket!: Node;

  override initWidget(): void {
    const { x, y, scale } = BAG;
    this.ndPacket.scale = 0.3;
    this.ndPacket.runAction(
      sequence(
        scaleTo(GROWS, 1),
        delay(STAYS),
        parallel(moveTo(FLIES, x, y), scaleTo(FLIES, scale), fadeTo(FLIES, 80)),
        call(() => this.close()),
      ),
    );
  }

  didClickPacket(): void {
    this.close();
    kivra.ViewMgr.showUI('common_redpack_sys');
  }
}

register(friend_redbag_anim);
