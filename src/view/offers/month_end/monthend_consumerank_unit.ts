/*
 * Fills one line of the ranking, marks the player's own, and leaves it to `spentBy` whether the
 * sum is told.
 */
import type { Common } from '../../../../content/made/messages';
import { Component, frameByName, type Label, register, type Sprite } from '../../../engine';
import { spentBy } from './contests';

interface Spender {
  entry: Common.RankEntry;
  rank: number;
  /** The player's rank. */
  own: number;
}

/** Somebody on the list of spenders. */
export class monthend_consumerank_unit extends Component {
  spFrame!: Sprite;
  lbRank!: Label;
  lbName!: Label;
  lbValue!: Label;

  initData(_index: number, { entry, rank, own }: Spender): void {
    // `rank` is not 0 here, so an `own` of 0 marks no line.
    this.spFrame.spriteFrame = frameByName(rank === own ? 'row-on' : 'row');
    this.lbRank.string = String(rank);
    this.lbName.string = entry.name;
    this.lbValue.string = spentBy(entry, rank, own);
  }
}

register(monthend_consumerank_unit);
