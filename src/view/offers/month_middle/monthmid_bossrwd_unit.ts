import { Component, register } from '../../../engine';
import type { prize_row } from '../../../kit/people/prize_row';
import type { CellItem } from '../../../kit/things/item_cell';

interface TyrantReward {
  /** First and last; without ranks there is a text. */
  rank?: readonly number[];
  text?: string;
  items: readonly CellItem[];
}

/** What some ranks get, or what is in a box. */
export class monthmid_bossrwd_unit extends Component {
  row!: prize_row;

  initData(_index: number, { rank = [0, 0], text, items }: TyrantReward): void {
    this.row.setPrize(text ?? rank, items);
  }
}

register(monthmid_bossrwd_unit);
