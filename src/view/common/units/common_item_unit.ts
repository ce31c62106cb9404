import { countText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type RichText, register } from '../../../engine';
import { setItemRichtext } from '../../../helpers/texts/markup';

export interface ItemEntry {
  id: number;
  count?: number | string;
  /** In place of the count. */
  addTxt?: string;
  /** In place of the item's own. */
  name?: string;
  size?: number;
  /** Centres the row. */
  mid?: boolean;
}

export const countOf = ({ count, addTxt }: ItemEntry) => addTxt ?? (count ? countText(count) : '');

/** The name of an item and how many there are. A touch shows the item. */
export class common_item_unit extends BaseComponent {
  txtItem!: RichText;
  size = 24;

  initData(_index: number, entry: ItemEntry): void {
    this.setData(entry, entry.mid);
  }

  setData(entry: ItemEntry, centred = false): void {
    const { txtItem } = this;
    txtItem.string = this.textOf(entry);
    txtItem.fontSize = entry.size ?? this.size;
    txtItem.node.setAnchor(centred ? 0.5 : 0, 0.5);
  }

  protected textOf(entry: ItemEntry): string {
    return setItemRichtext(entry.id, this.txtItem, countOf(entry), entry.name);
  }
}

register(common_item_unit);
