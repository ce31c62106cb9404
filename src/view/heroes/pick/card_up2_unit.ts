/*
 * Fills one row of the picker with an item's icon, name and starting attributes, and passes a
 * click on to the `choose` of the row it was given last.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { attributeTexts } from '../../../helpers/things/attributes';
import type { item_cell } from '../../../kit/things/item_cell';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import type { PickRow } from './card_up_pop';

/** A trigram to choose, with what it gives. */
export class card_up2_unit extends BaseComponent {
  cell!: item_cell;
  lbName!: Label;
  attributes!: attribute_list;
  /**
   * Replaced by each `initData`, so a reused row acts for the entry it shows now.
   */
  private row: PickRow | undefined;

  /**
   * An id without a `trigram` entry, or an entry without `initial`, gives an empty attribute list
   * and no error.
   */
  initData(_index: number, row: PickRow): void {
    this.row = row;
    const { id } = row.entry;
    this.cell.setItem({ id });
    setTxtItemColor(this.lbName, { id });
    const { initial = [] } = Config('trigram')?.[id] ?? {};
    this.attributes.setAttributes(initial.map(attribute => attributeTexts(attribute, '+', true)));
  }

  didClickBtn(): void {
    this.row?.choose();
  }
}

register(card_up2_unit);
