import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import type { star_row } from '../../../kit/heroes/star_row';
import { Config } from '../../../tables/config';

interface Troop {
  id: number;
  /** Its stars; without any its name stands there. */
  lv?: number;
}

/** A kind of troops, or a place for one. */
export class troop_card extends BaseComponent {
  spFrame!: Sprite;
  spTroop!: Sprite;
  stars!: star_row;
  lbName!: Label;
  ndAdd!: Node;

  setTroop(troop?: Troop): void {
    const { quality = 1, icon = '' } = (troop && Config('item')?.[troop.id]) ?? {};
    this.spFrame.spriteFrame = frameByName(`unit-${troop ? quality : 0}`);
    this.spTroop.node.active = !!troop;
    this.stars.setStars(troop?.lv);
    this.lbName.node.active = !!troop && !troop.lv;
    this.ndAdd.active = !troop;
    if (!troop) return;
    this.autoSetSprite(this.spTroop, `art/troop/${icon}`);
    setTxtItemColor(this.lbName, { id: troop.id });
  }
}

register(troop_card);
