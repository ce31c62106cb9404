/*
 * Extends the common tab with a picture: after the inherited set-up has run, the icon of the
 * buttonsort row with the tab's btnId is loaded into the sprite.
 */
import { register, type Sprite } from '../../../engine';
import { Config } from '../../../tables/config';
import { common_topbtn_unit } from '../../common/pages/common_topbtn_unit';
import type { TabData } from '../../common/pages/tab_row';

/** The tab of an activity, with the icon of its function. */
export class activity_tab_unit extends common_topbtn_unit {
  spIcon!: Sprite;

  override initData(index: number, tab: TabData): void {
    super.initData(index, tab);
    this.autoSetSprite(this.spIcon, `art/buttonicon/${Config('buttonsort')?.[tab.btnId ?? 0]?.icon}`);
  }
}

register(activity_tab_unit);
