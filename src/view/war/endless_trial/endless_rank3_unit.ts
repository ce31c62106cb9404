import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { placeText } from '../../../helpers/ranks';
import type { prize_row } from '../../../kit/people/prize_row';
import type { CellItem } from '../../../kit/things/item_cell';

export interface RankBand {
  /** A place, or the first and the last of several. */
  rank: number | string;
  reward: readonly CellItem[];
}

/** What some places bring. */
export class endless_rank3_unit extends BaseComponent {
  row!: prize_row;

  initData(_index: number, { rank, reward }: RankBand): void {
    this.row.setPrize(placeText(rank), reward);
  }
}

register(endless_rank3_unit);
