/*
 * Fills a row from one flag record. The id picks a row of the `flagshow` table, whose name and
 * picture decide what is visible, while the level comes from the record.
 */
import type { Common } from '../../../../content/made/messages';
import { levelText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { setQualityColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';

/** A place of the line-up with the war flag that stands there, or none. */
export class role_flag_unit extends BaseComponent {
  spFlag!: Sprite;
  lbName!: Label;
  lbLevel!: Label;
  /** In an empty place. */
  ndNone!: Node;

  initData(_index: number, flag: Partial<Common.Flag>): void {
    this.setData(flag);
  }

  /**
   * `{}` stands for an empty place: without an id there is no table row, so the picture hides,
   * both texts are emptied and `ndNone` shows. An id the table lacks ends the same way.
   */
  setData({ id, flagLv = 0 }: Partial<Common.Flag>): void {
    const { name, quality, bg } = (id && Config('flagshow')?.[id]) || {};
    this.spFlag.node.active = !!bg;
    if (bg) this.autoSetSprite(this.spFlag, `art/plate/flag-${bg}`);
    this.ndNone.active = !name;
    this.lbName.string = name ?? '';
    setQualityColor(this.lbName, quality);
    this.lbLevel.string = name ? levelText(flagLv) : '';
  }
}

register(role_flag_unit);
