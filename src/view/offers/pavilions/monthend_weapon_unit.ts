import type { TreasurepoolRow } from '../../../../content/tables/main/stage.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Node, register } from '../../../engine';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';

/** A place in the pool, with the prize that lies there now. */
export interface PoolPrize extends TreasurepoolRow {
  newReward: readonly CellItem[];
}

/** Of what is rarest in the pool. */
export const SPECIAL = 2;

/** A prize on a cloud. */
export class monthend_weapon_unit extends BaseComponent {
  cell!: item_cell;
  ndSpecial!: Node;

  initData(_index: number, prize: PoolPrize): void {
    this.setData(prize);
  }

  setData({ quality, newReward }: PoolPrize): void {
    this.cell.setItem(newReward[0]);
    this.ndSpecial.active = quality === SPECIAL;
  }
}

register(monthend_weapon_unit);
