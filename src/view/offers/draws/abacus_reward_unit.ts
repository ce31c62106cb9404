/*
 * Passes a prize on to the item cell it holds. The list's index is dropped here, but a subclass
 * needs it, so it stays in the signature.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';

/** A prize with its name. */
export class abacus_reward_unit extends BaseComponent {
  cell!: item_cell;

  initData(_index: number, prize: CellItem): void {
    this.setData(prize);
  }

  setData(prize: CellItem): void {
    this.cell.setItem(prize);
  }
}

register(abacus_reward_unit);
