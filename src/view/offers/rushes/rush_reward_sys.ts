import { rush as rules } from '../../../../content/rules/activities/rushes';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register, type Sprite } from '../../../engine';
import { WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { paintingOf } from '../../../helpers/things/figures';
import { sortDatasStatus } from '../../../helpers/things/sorting';
import { rush_base_sys } from './rush_base_sys';
import type { rush_reward_unit } from './rush_reward_unit';

const OVER = 1001358;

/** What everybody gets who reaches a goal of a rush. */
export class rush_reward_sys extends rush_base_sys {
  spOwn!: Sprite;
  svRewards!: ScrollView<rush_reward_unit>;

  override initWidget(): void {
    super.initWidget();
    const head = kivra.DataMgr.getDataInst('Role').getRoleData()?.head;
    const look = paintingOf(head);
    if (look) this.autoSetSprite(this.spOwn, look);
    this.followState(() => this.show(), 'MsgRankRewardRsp', 'MsgGetRankRewardRsp', 'UpdateActData');
    this.show();
    kivra.Net.request(Proto_MAP.Activity.MsgRankRewardReq, { actId: this.actId });
  }

  private show(): void {
    const { actId, active, rush } = this;
    const goals = kivra.NewStore.getData('firRewardInfo')[actId];
    const value = active.getRushValue(actId);
    const rows = this.rulesOf(rules.goal).map(({ goal, reward = [] }) => {
      const status = dataOf(goals, 'key', goal)?.state ?? WAITING;
      const title = i18n(rush.goal, rush.nameOf(goal));
      return { title, items: reward, value, goal, status, claim: () => this.claim(goal) };
    });
    sortDatasStatus(rows);
    this.svRewards.showItem(rows);
  }

  /** Also in the days after the rush, as long as it is to be seen. */
  private claim(key: number): void {
    const { actId, active } = this;
    if (active.isActivityShow(actId)) kivra.Net.request(Proto_MAP.Activity.MsgGetRankRewardReq, { actId, key });
    else tell(OVER);
  }
}

register(rush_reward_sys);
