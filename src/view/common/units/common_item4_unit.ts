import { register, type Sprite } from '../../../engine';
import { addRtColor } from '../../../helpers/texts/markup';
import { openItemView } from '../../../helpers/things/items';
import { common_item_unit, countOf, type ItemEntry } from './common_item_unit';

/** The icon of an item and how many there are. A tap shows the item. */
export class common_item4_unit extends common_item_unit {
  spItem!: Sprite;
  private itemId = 0;

  override setData(entry: ItemEntry, centred?: boolean): void {
    this.itemId = entry.id;
    this.autoSetItemSprite(this.spItem, entry.id, 1, null, false, true);
    super.setData(entry, centred);
  }

  protected override textOf(entry: ItemEntry): string {
    return addRtColor(countOf(entry));
  }

  didClickItem(): void {
    openItemView(this.itemId);
  }
}

register(common_item4_unit);
