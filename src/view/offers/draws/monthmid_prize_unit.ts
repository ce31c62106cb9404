import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';

export interface WishPrize extends CellItem {
  /** Its chance, in 1/10000. */
  rate: number;
}

/** A prize on the tree of wishes. */
export class monthmid_prize_unit extends BaseComponent {
  cell!: item_cell;

  initData(_index: number, prize: WishPrize): void {
    this.cell.setItem(prize);
  }
}

register(monthmid_prize_unit);
