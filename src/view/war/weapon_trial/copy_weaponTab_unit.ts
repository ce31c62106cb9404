import { type Node, register, type Sprite } from '../../../engine';
import { shop_btn_unit } from '../../common/pages/shop_btn_unit';
import type { TabData } from '../../common/pages/tab_row';

interface Level extends TabData {
  /** weaponfight row. */
  type: number;
  item: number;
  isLocked: boolean;
}

const WIDTH = 172;

/** A level of the weapon trial, under the picture of its weapon. */
export class copy_weaponTab_unit extends shop_btn_unit {
  declare btnData: Level;
  spWeapon!: Sprite;
  ndLock!: Node;

  override setWidth(): void {
    super.setWidth(WIDTH);
  }

  override setData(data: Level): void {
    super.setData(data);
    this.autoSetItemSprite(this.spWeapon, data.item);
    this.spWeapon.setState(data.isLocked ? 1 : 0);
    this.ndLock.active = data.isLocked;
  }
}

register(copy_weaponTab_unit);
