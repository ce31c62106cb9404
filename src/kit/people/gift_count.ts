import { BaseComponent } from '../../core/component/base_component';
import { type Label, register, type Sprite } from '../../engine';

/** A small picture of an item with its number. */
export class gift_count extends BaseComponent {
  spIcon!: Sprite;
  lbCount!: Label;

  setGift(id: number, count: number | string): void {
    this.autoSetItemSprite(this.spIcon, id, 1, null, false, true);
    this.lbCount.string = `×${count}`;
  }
}

register(gift_count);
