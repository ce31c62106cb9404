import type { Pair } from '../../../../content/tables/forms';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';

/** One of a hostile team. */
export class city_warhorse_unit extends BaseComponent {
  spFrame!: Sprite;
  spHead!: Sprite;
  txtName!: Label;

  initData(_index: number, [, id]: Pair): void {
    const { name, quality = 1, image = 0 } = Config('robot')?.[id] ?? {};
    this.spFrame.spriteFrame = frameByName(`cell-${quality}`);
    this.autoSetSprite(this.spHead, `art/itemicon/${Config('image')?.[image]?.head}`);
    setTxtItemColor(this.txtName, { name, quality });
  }
}

register(city_warhorse_unit);
