import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { prize_row } from '../../../kit/people/prize_row';
import type { CellItem } from '../../../kit/things/item_cell';

export interface RankBand {
  /** The first place and the last. */
  ranks: readonly number[];
  reward: readonly CellItem[];
}

/** What some places bring. */
export class endless_rank3_unit extends BaseComponent {
  row!: prize_row;

  initData(_index: number, { ranks, reward }: RankBand): void {
    this.row.setPrize(ranks, reward);
  }
}

register(endless_rank3_unit);
