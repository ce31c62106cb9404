import { ACTIVITY } from '../../../../content/names';
import { endlessTrial } from '../../../../content/rules/activities/endless_trial';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import type { endless_reward2_unit } from './endless_reward2_unit';

const actId = ACTIVITY.endlessTrial;

/** What the highest floors of a month bring. */
export class endless_reward_unit extends view_base {
  svFloors!: ScrollView<endless_reward2_unit>;

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgRankRewardRsp', 'MsgGetRankRewardRsp', 'UpdateActData');
    this.addStateLister(({ key }) => this.showClaimed(key), 'MsgGetRankRewardRsp');
    this.show();
    kivra.Net.request(Proto_MAP.Activity.MsgRankRewardReq, { actId });
  }

  private show(): void {
    const { passLv: nowCount = 0 } = kivra.NewStore.getData('EndLess');
    const states = kivra.NewStore.getData('firRewardInfo')[actId];
    const rows = rulesOf(actId, endlessTrial.goal).map(({ goal, reward = [] }) => {
      const state = dataOf(states, 'key', goal)?.state ?? WAITING;
      return { reward, allCount: goal, nowCount, state, claim: () => this.claim(goal) };
    });
    this.svFloors.showItem(rows);
  }

  private showClaimed(floor?: number): void {
    const rule = rulesOf(actId, endlessTrial.goal).find(({ goal }) => goal === floor);
    if (rule) kivra.ViewMgr.showRewardGet(rule.reward ?? []);
  }

  private claim(key: number): void {
    kivra.Net.request(Proto_MAP.Activity.MsgGetRankRewardReq, { actId, key });
  }
}

register(endless_reward_unit);
