import { Component, type Label, register, type Sprite } from '../../engine';
import { QualityOnDark } from '../../global/colors';
import type { item_cell } from '../things/item_cell';
import { showRank } from './medal';

interface RankEntry {
  /** 0: not among them. */
  rank: number;
  name: string;
  head?: number;
  /** Legion and score, or whatever the columns are for. */
  facts: readonly (number | string)[];
}

/** Colours of the first three, by quality. */
const PLACES = [7, 4, 3].map(quality => QualityOnDark[quality]);
const REST = '#dfe6ea';

/** A place in a ranking. */
export class rank_row extends Component {
  spMedal!: Sprite;
  lbRank!: Label;
  cell!: item_cell;
  lbName!: Label;
  lbFacts!: Label[];
  /** The player's own, on gold: its texts keep their colour. */
  isOwn = false;

  setEntry({ rank, name, head, facts }: RankEntry): void {
    const { spMedal, lbRank, cell, lbName, lbFacts } = this;
    showRank(rank, spMedal, lbRank);
    lbRank.fontSize = rank ? 36 : 22;
    cell.node.active = !!head;
    if (head) cell.setItem({ id: head });
    lbName.string = name;
    lbFacts.forEach((label, i) => {
      label.string = String(facts[i] ?? '');
    });
    if (this.isOwn) return;
    for (const label of [lbName, ...lbFacts]) label.node.color = PLACES[rank - 1] ?? REST;
  }
}

register(rank_row);
