import {
  call,
  cloneNode,
  delay,
  easeIn,
  easeOut,
  fadeOut,
  moveBy,
  moveTo,
  type Node,
  parallel,
  register,
  Sprite,
  scaleTo,
  sequence,
} from '../../../engine';
import { view_base } from '../../view_base';

const ICONS = 6;
const SPREAD = 90;
const SECONDS = 1.4;

/** Icons of currencies burst out in the middle and fly to the top bar. */
export class main_fly_tips extends view_base {
  /** Copied for each icon. */
  ndIcon!: Node;

  override initWidget(): void {
    this.ndIcon.active = false;
  }

  setCoinArr(ids: readonly number[]): void {
    const top = this.node.height / 2 - 50;
    ids.forEach((id, row) => {
      for (let i = 0; i < ICONS; i++) this.fly(id, (2 * Math.PI * i) / ICONS, 0.05 * (i + row), top);
    });
    this.scheduleOnce(() => this.close(), SECONDS);
  }

  private fly(id: number, angle: number, wait: number, top: number): void {
    const icon = cloneNode(this.ndIcon);
    icon.active = true;
    this.ndIcon.parent?.addChild(icon);
    this.autoSetItemSprite(icon.getComponent(Sprite) as Sprite, id);
    const burst = moveBy(0.3, SPREAD * Math.cos(angle), SPREAD * Math.sin(angle), easeOut(2));
    const leave = parallel(
      moveTo(0.5, 0, top, easeIn(2)),
      sequence(delay(0.35), parallel(fadeOut(0.15), scaleTo(0.15, 0.5))),
    );
    icon.runAction(
      sequence(
        burst,
        delay(wait),
        leave,
        call(() => icon.destroy()),
      ),
    );
  }
}

register(main_fly_tips);
