import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { CAMPS } from './camps';

/** The land of a camp below its flag. */
export class camp_banner extends BaseComponent {
  spLand!: Sprite;
  spFlag!: Sprite;
  txtCamp!: Label;
  /** Of the land. */
  size: 'wide' | 'large' = 'wide';

  /** By its number, from 1. */
  setCamp(camp: number): void {
    this.autoSetSprite(this.spLand, `art/scene/camp-${camp}-${this.size}`);
    this.spFlag.spriteFrame = frameByName(`camp-flag-${camp}`);
    this.txtCamp.string = CAMPS[camp - 1].name;
  }
}

register(camp_banner);
