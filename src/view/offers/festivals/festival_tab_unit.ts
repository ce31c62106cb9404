/*
 * Adds a festival's own face to the common activity tab, after the parent has filled in the rest.
 */
import { frameByName, register, Sprite } from '../../../engine';
import { TaskViewNum } from '../../../global/views';
import { Config } from '../../../tables/config';
import type { TabData } from '../../common/pages/tab_row';
import { activity_tab_unit } from '../activities/activity_tab_unit';

/** The tab of a festival's page, in the colours of that festival. */
export class festival_tab_unit extends activity_tab_unit {
  override initData(index: number, tab: TabData): void {
    super.initData(index, tab);
    // The look is found in two steps, from button id to type and from type to showType; a gap in
    // either ends at look 1.
    const { type = 0 } = Config('buttonsort')?.[tab.btnId ?? 0] ?? {};
    const face = this.ndNormal.getComponent(Sprite) as Sprite;
    face.spriteFrame = frameByName(`festival-tab-${TaskViewNum[type]?.showType ?? 1}`);
  }
}

register(festival_tab_unit);
