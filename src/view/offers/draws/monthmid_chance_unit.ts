/*
 * Fills one cell of a list of chances with a prize and its chance as a percentage.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import type { item_cell } from '../../../kit/things/item_cell';
import type { WishPrize } from './monthmid_prize_unit';

/** Chances are told in 1/10000. */
const PERCENT = 100;

/** A prize with its chance. */
export class monthmid_chance_unit extends BaseComponent {
  cell!: item_cell;
  lbRate!: Label;

  initData(_index: number, prize: WishPrize): void {
    this.cell.setItem(prize);
    // A rate of 1250 reads 12.5%, and one of 5 reads 0.05%.
    this.lbRate.string = `${prize.rate / PERCENT}%`;
  }
}

register(monthmid_chance_unit);
