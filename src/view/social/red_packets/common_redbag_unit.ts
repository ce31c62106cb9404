import { BaseComponent } from '../../../core/component/base_component';
import { delay, forever, type Node, register, rotateTo, sequence } from '../../../engine';
import { isTimeStampEffective } from '../../../helpers/time';
import { isHudCovered } from '../../main/hud/hud_cover';

const OPEN = 0;
/** Seconds between two looks at the time and at what lies over it. */
const LOOK = 0.1;
const SWING = { angle: 6, seconds: 0.12, rest: 1.5 };

/** Hangs on the main screen while there is a red packet to be taken, but over no battle. */
export class common_redbag_unit extends BaseComponent {
  ndPacket!: Node;

  override onLoad(): void {
    const { angle, seconds, rest } = SWING;
    const swing = [angle, -angle, angle / 2, 0].map(to => rotateTo(seconds, to));
    this.ndPacket.runAction(forever(sequence(...swing, delay(rest))));
    this.schedule(() => this.look(), LOOK);
    this.look();
  }

  private look(): void {
    const { list = [] } = kivra.NewStore.getData('RedPacket');
    const isOut = list.some(({ status, expired }) => status === OPEN && isTimeStampEffective(expired));
    this.ndPacket.active = isOut && !isHudCovered() && !kivra.CombatMgr.isFighting;
  }

  didClick(): void {
    kivra.ViewMgr.showUI('common_redpack_sys');
  }
}

register(common_redbag_unit);
