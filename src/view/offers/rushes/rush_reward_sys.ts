import type { ScrollView } from '../../../core/list/scroll_view';
import { register, type Sprite } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { dataOf } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { figureOf } from '../../../helpers/things/figures';
import { Config } from '../../../tables/config';
import { rush_base_sys } from './rush_base_sys';
import type { rush_reward_unit } from './rush_reward_unit';

const GOAL = 3;
const OVER = 1001358;
/** What can be claimed comes first, then what is to be reached. */
const ORDER = [READY, WAITING, TAKEN];

/** What everybody gets who reaches a goal of a rush. */
export class rush_reward_sys extends rush_base_sys {
  spOwn!: Sprite;
  svRewards!: ScrollView<rush_reward_unit>;

  override initWidget(): void {
    super.initWidget();
    const head = kivra.DataMgr.getDataInst('Role').getRoleData()?.head;
    const look = Config('image')?.[figureOf(head) ?? 0]?.pic;
    if (look) this.autoSetSprite(this.spOwn, `art/bookfigure/${look}`);
    this.followState(() => this.show(), 'MsgRankRewardRsp', 'MsgGetRankRewardRsp', 'UpdateActData');
    this.show();
    kivra.Net.request(Proto_MAP.Activity.MsgRankRewardReq, { actId: this.actId });
  }

  private show(): void {
    const { actId, active, rush } = this;
    const goals = kivra.NewStore.getData('firRewardInfo')[actId];
    const value = active.getRushValue(actId);
    const rows = this.rulesOf(GOAL).map(({ cond, reward = [] }) => {
      const goal = Number(cond[1]);
      const state = dataOf(goals, 'key', goal)?.state ?? WAITING;
      const title = i18n(rush.goal, rush.nameOf(goal));
      return { title, items: reward, value, goal, state, claim: () => this.claim(goal) };
    });
    this.svRewards.showItem(rows.sort((one, other) => ORDER.indexOf(one.state) - ORDER.indexOf(other.state)));
  }

  /** Also in the days after the rush, as long as it is to be seen. */
  private claim(key: number): void {
    const { actId, active } = this;
    if (active.isActivityShow(actId)) kivra.Net.request(Proto_MAP.Activity.MsgGetRankRewardReq, { actId, key });
    else tell(OVER);
  }
}

register(rush_reward_sys);
