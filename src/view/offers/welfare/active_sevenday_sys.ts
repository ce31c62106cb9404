import { ACTIVITY } from '../../../../content/names';
import { logins } from '../../../../content/rules/activities/logins';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import type { countdown } from '../../../kit/controls/countdown';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import type { hero_stand } from '../../city/recruit/hero_stand';
import { view_base } from '../../view_base';
import type { active_lastday_unit } from './active_lastday_unit';
import type { active_sevenday_unit } from './active_sevenday_unit';

/** Seven days of signing in. */
export class active_sevenday_sys extends view_base {
  time!: countdown;
  /** Who comes on the last day, and his words. */
  guest!: hero_stand;
  ndWords!: Node;
  svDays!: ScrollView<active_sevenday_unit>;
  svLast!: ScrollView<active_lastday_unit>;

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgSevenSignInfoRsp', 'MsgSevenSignRwdRsp');
    kivra.Net.request(Proto_MAP.Activity.MsgSevenSignInfoReq);
  }

  private show(): void {
    const active = kivra.DataMgr.getDataInst('Active');
    const { awdStatus = [] } = kivra.NewStore.getData('SevenSign');
    const days = rulesOf(ACTIVITY.sevenSigns, logins.day).flatMap(({ reward = [] }, place) =>
      reward.slice(0, 1).map(first => ({ reward: first, state: awdStatus[place] ?? 0, dayNum: place + 1 })),
    );
    this.svDays.showItem(days.slice(0, -1));
    this.svLast.showItem(days.slice(-1));
    const last = days.at(-1)?.reward.id ?? 0;
    for (const node of [this.guest.node, this.ndWords]) node.active = !!Config('card')?.[last];
    if (this.ndWords.active) this.guest.setThing(last);
    this.time.countTo(active.getActivityOpenTimeEnded(ACTIVITY.sevenSigns));
  }
}

register(active_sevenday_sys);
