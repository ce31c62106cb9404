import { ACTIVITY } from '../../../../content/names';
import { ranked } from '../../../../content/rules/rankings';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { ownRank } from '../../../helpers/ranks';
import { isEndAct } from '../../../helpers/ways/gates';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import type { endless_rank2_unit } from './endless_rank2_unit';

const OWN = 1002865;
/** Types of the rankings. */
const [DAILY, TOTAL] = [112, 113];
/** Seconds between the two questions. */
const PAUSE = 0.1;

/** Who has come farthest today, and in all. */
export class endless_rank_unit extends view_base {
  svDaily!: ScrollView<endless_rank2_unit>;
  svTotal!: ScrollView<endless_rank2_unit>;
  ndNoDaily!: Node;
  ndNoTotal!: Node;
  /** The player's own places. */
  lbDaily!: Label;
  lbTotal!: Label;

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgGetRankListRsp');
    this.show();
    this.ask(DAILY);
    this.scheduleOnce(() => this.ask(TOTAL), PAUSE);
  }

  private ask(type: number): void {
    kivra.Net.request(Proto_MAP.RankList.MsgGetRankListReq, { type });
  }

  private show(): void {
    this.ndNoDaily.active = !this.showBoard(DAILY, this.svDaily, this.lbDaily);
    this.ndNoTotal.active = !this.showBoard(TOTAL, this.svTotal, this.lbTotal);
  }

  /** Tells how many stand there. */
  private showBoard(type: number, list: ScrollView<endless_rank2_unit>, label: Label): number {
    const entries = kivra.NewStore.getData('rankInfo')[type] ?? [];
    label.string = i18n(OWN) + (ownRank(entries) || lang.NotOnTheList);
    list.showItem(entries);
    return entries.length;
  }

  didClickDaily(): void {
    this.showRewards(ACTIVITY.endlessDay, this.lbDaily);
  }

  didClickTotal(): void {
    this.showRewards(ACTIVITY.endlessTrial, this.lbTotal);
  }

  private showRewards(actId: number, { string: rank }: Label): void {
    if (isEndAct(ACTIVITY.endlessDay)) return;
    const list = rulesOf(actId, ranked.prize).map(({ first, last, reward = [] }) => ({ ranks: [first, last], reward }));
    kivra.ViewMgr.showUI('endless_reward_sys', null, 0, { list, rank });
  }
}

register(endless_rank_unit);
