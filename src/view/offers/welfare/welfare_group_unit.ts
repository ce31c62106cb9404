/*
 * Adds a picture to the shared tab. The base fills the rest first, then the frame is chosen by the
 * icon's name: `welfare` gives `tab-welfare`.
 */
import { frameByName, register, type Sprite } from '../../../engine';
import { common_topbtn_unit } from '../../common/pages/common_topbtn_unit';
import type { HubTab } from './welfare_base_sys';

/** The tab of a group, with its picture. */
export class welfare_group_unit extends common_topbtn_unit {
  spIcon!: Sprite;

  override initData(index: number, tab: HubTab): void {
    super.initData(index, tab);
    this.spIcon.spriteFrame = frameByName(`tab-${tab.cfgBtn.icon}`);
  }
}

register(welfare_group_unit);
