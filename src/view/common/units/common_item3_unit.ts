/*
 * Draws an item as an icon and one text, with no click handling. `initData` ignores the index and
 * hands the entry to `setData`.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { thingText } from '../../../helpers/things/rewards';
import type { ItemEntry } from './common_item_unit';

/** An item's icon, name and number, only to be read. */
export class common_item3_unit extends BaseComponent {
  spItem!: Sprite;
  txtCount!: Label;

  initData(_index: number, entry: ItemEntry): void {
    this.setData(entry);
  }

  /**
   * Reads only `id` and `count`: the other fields of an entry, such as `addTxt` or `size`, change
   * nothing here.
   */
  setData({ id, count = 0 }: ItemEntry): void {
    this.autoSetItemSprite(this.spItem, id, 1, null, false, true);
    this.txtCount.string = thingText({ id, count });
  }
}

register(common_item3_unit);
