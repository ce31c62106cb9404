import { register, type Sprite } from '../../../engine';
import { shop_btn_unit } from '../../common/pages/shop_btn_unit';
import type { TabData } from '../../common/pages/tab_row';

export interface FlagTab extends TabData {
  /** flagshow row. */
  type: number;
  /** In the line-up's manner. */
  picture: string;
}

/** The tab of a war flag. */
export class flag_tab_unit extends shop_btn_unit {
  declare btnData: FlagTab;
  spFlag!: Sprite;

  override setData(data: FlagTab): void {
    super.setData(data);
    this.autoSetSprite(this.spFlag, `art/flag/${data.picture}`);
  }
}

register(flag_tab_unit);
