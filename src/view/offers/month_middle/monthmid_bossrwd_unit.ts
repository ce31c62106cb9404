import { Component, type Label, register, type Sprite } from '../../../engine';
import { prizeRanks } from '../../../helpers/ranks';
import { showRank } from '../../../kit/people/medal';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

interface TyrantReward {
  /** First and last; without ranks there is a text. */
  rank?: readonly number[];
  text?: string;
  items: readonly CellItem[];
}

/** Rows that have medals, where each is for one rank or a few. */
const MEDALS = 3;

/** What some ranks get, or what is in a box. */
export class monthmid_bossrwd_unit extends Component {
  spMedal!: Sprite;
  lbText!: Label;
  items!: item_row;

  initData(index: number, { rank, text, items }: TyrantReward): void {
    showRank(rank && index < MEDALS ? index + 1 : 0, this.spMedal);
    const [first = 0, last = 0] = rank ?? [];
    this.lbText.string = text ?? prizeRanks(first, last);
    this.items.setItems(items);
  }
}

register(monthmid_bossrwd_unit);
