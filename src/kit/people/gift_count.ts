import { countText } from '../../../content/rules/terms';
import { BaseComponent } from '../../core/component/base_component';
import { getSmallItemPath } from '../../core/pictures/picture_paths';
import { type Label, register, type Sprite } from '../../engine';

/** A small picture of an item with its number. */
export class gift_count extends BaseComponent {
  spIcon!: Sprite;
  lbCount!: Label;

  setGift(id: number, count: number | string): void {
    this.autoSetSprite(this.spIcon, getSmallItemPath(id), undefined, false, true);
    this.lbCount.string = countText(count);
  }
}

register(gift_count);
