/*
 * Drops an envelope at a random place and sends a request for it at the first tap that counts.
 * initData starts the fall; if nobody taps, the view closes at the ground, otherwise getRedBag
 * halts the fall, shakes the envelope and then closes.
 */
import { call, moveTo, type Node, register, repeat, rotateTo, sequence } from '../../../engine';
import { getMathFloorArenaNum } from '../../../helpers/things/sorting';
import { view_base } from '../../view_base';

/** Around the middle of the screen. */
const RANGE = 250;
const GROUND = -750;
const FALL_SECONDS = 10;
const SHAKE = { seconds: 0.1, angle: 15, times: 2 };

/** A red envelope that falls across the screen, for whoever catches it first. */
export class redbag_anim extends view_base {
  ndRedBag!: Node;
  private isCaught = false;

  override initData(): void {
    // Set before play, which reads x again as its target so that the fall is straight.
    this.ndRedBag.x = getMathFloorArenaNum(-RANGE, RANGE);
    this.play();
  }

  play(): void {
    const { ndRedBag } = this;
    ndRedBag.runAction(
      sequence(
        moveTo(FALL_SECONDS, ndRedBag.x, GROUND),
        call(() => this.close()),
      ),
    );
  }

  getRedBag(): void {
    const { Net } = kivra;
    // Without a connection the tap is ignored and the envelope falls on, so a later tap can still
    // catch it.
    if (!Net.online || this.isCaught) return;
    this.isCaught = true;
    Net.request(Proto_MAP.RedPacket.MsgRobRedPacketReq, {});
    const { ndRedBag } = this;
    const { seconds, angle, times } = SHAKE;
    // Ends the fall together with the close that waits after it.
    ndRedBag.stopAllActions();
    // One shake is two turns of 0.1 seconds; done twice, it delays the close by 0.4 seconds.
    const shake = sequence(rotateTo(seconds, angle), rotateTo(seconds, -angle));
    ndRedBag.runAction(
      sequence(
        repeat(shake, times),
        call(() => this.close()),
      ),
    );
  }
}

register(redbag_anim);
