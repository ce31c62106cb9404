import { Component, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { showRank } from '../../../kit/people/medal';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

interface TyrantReward {
  /** First and last; without ranks there is a text. */
  rank?: readonly number[];
  text?: string;
  items: readonly CellItem[];
}

const TEXTS = { ranks: 1002583, rest: 1002184 };
/** Rows that have medals, where each is for one rank or a few. */
const MEDALS = 3;
/** The last ranks have no end. */
const ENDLESS = 999;

/** What some ranks get, or what is in a box. */
export class monthmid_bossrwd_unit extends Component {
  spMedal!: Sprite;
  lbText!: Label;
  items!: item_row;

  initData(index: number, { rank, text, items }: TyrantReward): void {
    showRank(rank && index < MEDALS ? index + 1 : 0, this.spMedal);
    const [first = 0, last = 0] = rank ?? [];
    const ranks = first === last ? String(first) : `${first}~${last}`;
    this.lbText.string = text ?? (last > ENDLESS ? i18n(TEXTS.rest, first) : i18n(TEXTS.ranks, ranks));
    this.items.setItems(items);
  }
}

register(monthmid_bossrwd_unit);
