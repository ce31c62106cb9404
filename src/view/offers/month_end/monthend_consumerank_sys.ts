/*
 * Shows a ranking that its opener hands over. `initData` does all the work at once: the first
 * three entries go to the places on the scene and the rest to the list. The player's rank goes
 * along to both, because it decides whose sums are told.
 */
import type { Common } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { Contest } from './contests';
import type { monthend_consumerank_unit } from './monthend_consumerank_unit';
import type { monthend_rankpeo_unit } from './monthend_rankpeo_unit';

const OWN = 1001388;
const STEPS = 3;

interface OpenData {
  rank: readonly Common.RankEntry[];
  args: Contest;
  /** 0 for who is not on the list. */
  myRank: number;
}

/** All spenders on the list. */
export class monthend_consumerank_sys extends view_base {
  lbTitle!: Label;
  places!: monthend_rankpeo_unit[];
  svRanks!: ScrollView<monthend_consumerank_unit>;
  ndEmpty!: Node;
  lbOwn!: Label;
  lbHint!: Label;

  override initData({ rank, args, myRank }: OpenData): void {
    this.lbTitle.string = i18n(args.titleI18n);
    this.lbHint.string = i18n(args.botDesI18n);
    this.lbOwn.string = i18n(OWN) + (myRank || lang.NotOnTheList);
    this.places.forEach((place, index) => {
      place.setData(rank[index], index, myRank);
    });
    // An entry without a rank gets one from its place: the first after the cut has index 0, so 0 +
    // 3 + 1 = 4. This holds only for a list sorted by rank.
    const others = rank
      .slice(STEPS)
      .map((entry, index) => ({ entry, rank: entry.rank || index + STEPS + 1, own: myRank }));
    this.svRanks.showItem(others);
    // Counts only those after the third, so the picture also shows when three or fewer are on the
    // list.
    this.ndEmpty.active = !others.length;
  }
}

register(monthend_consumerank_sys);
