import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { endless_rank3_unit, RankBand } from './endless_rank3_unit';

/** What the places of a ranking bring. */
export class endless_reward_sys extends view_base {
  svRanks!: ScrollView<endless_rank3_unit>;
  lbOwn!: Label;

  /** `rank` tells the player's own place. */
  override initData({ list, rank }: { list: readonly RankBand[]; rank: string }): void {
    this.svRanks.showItem(list);
    this.lbOwn.string = rank;
  }
}

register(endless_reward_sys);
