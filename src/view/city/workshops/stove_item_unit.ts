import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { costText } from '../../../helpers/texts/numbers';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';

interface Material {
  itemData: { id: number; count: number };
  /** What the player has. */
  count: number;
  /** How many pieces are to be made. */
  num: number;
}

/** A material with how much is needed, and how much there is. */
export class stove_item_unit extends BaseComponent {
  cell!: item_cell;
  txtCount!: Label;

  initData(_index: number, { itemData, count, num }: Material): void {
    const needed = itemData.count * num;
    this.cell.setItem({ id: itemData.id });
    this.txtCount.string = costText(needed, count);
    this.txtCount.node.color = count >= needed ? ENOUGH : SHORT;
  }
}

register(stove_item_unit);
