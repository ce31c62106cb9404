import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

export interface RankBand {
  /** A place, or the first and the last of several. */
  rank: number | string;
  reward: readonly CellItem[];
}

const PLACE = 1001571;

/** What some places bring. */
export class endless_rank3_unit extends BaseComponent {
  lbRank!: Label;
  rewards!: item_row;

  initData(_index: number, { rank, reward }: RankBand): void {
    this.lbRank.string = i18n(PLACE, rank);
    this.rewards.setItems(reward);
  }
}

register(endless_rank3_unit);
