import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { look } from '../../../kit/text';
import { Config } from '../../../tables/config';

/** The portrait of an adviser on a scroll of his quality. */
export class adviser_scroll extends BaseComponent {
  spPortrait!: Sprite;
  spScroll!: Sprite;
  lbName!: Label;

  /** Without an adviser it is empty, and may say why. */
  setAdviser(id?: number, empty = ''): void {
    const { quality = 0, icon } = (id && Config('item')?.[id]) || {};
    this.spPortrait.node.active = !!icon;
    if (icon) this.autoSetSprite(this.spPortrait, `art/adviser/${icon}-${quality}`);
    this.spScroll.spriteFrame = frameByName(`adviser-scroll-${quality}`);
    this.lbName.outline = look.scene.outline;
    if (id) setTxtItemColor(this.lbName, { id });
    else {
      this.lbName.string = empty;
      this.lbName.node.color = look.onDark.color;
    }
  }
}

register(adviser_scroll);
