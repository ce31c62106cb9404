/*
 * Lists the rewards for reaching a number of draws and lets them be claimed. What each goal gives
 * and how many draws were made come from the opener, while goals and their states come from the
 * store. A message about these rewards builds the list anew, so a claimed row changes its state.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { CellItem } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';
import type { RechargeReward } from '../payments/recharge_one_unit';
import type { monthend_weareward_unit } from './monthend_weareward_unit';

const DRAWN = 1002825;

interface OpenData {
  actId: number;
  /** By the draws that they ask for. */
  taskRwd: Record<number, readonly CellItem[]>;
  /**
   * Draws made when the popup was opened.
   */
  count: number;
}

/** Rewards for so many draws. */
export class monthend_weareward_sys extends view_base {
  svRewards!: ScrollView<monthend_weareward_unit>;
  private openData!: OpenData;

  override initData(data: OpenData): void {
    this.openData = data;
  }

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgRankRewardRsp', 'MsgGetRankRewardRsp');
    this.show();
  }

  private show(): void {
    // Rows follow the stored states, not taskRwd: a goal without a state gets no row, and a state
    // without a rule gets an empty reward. With 36 draws the goal of 60 reads 36/60.
    const { actId, taskRwd, count } = this.openData;
    const states = kivra.NewStore.getData('firRewardInfo')[actId] ?? [];
    this.svRewards.showItem(
      states.map(
        ({ key = 0, state: status = 0 }): RechargeReward => ({
          topStr: i18n(DRAWN, key),
          reward: taskRwd[key] ?? [],
          status,
          txtBtn: `${count}/${key}`,
          // The goal itself names the reward in the request, not its place in the list.
          getBack: () => kivra.Net.request(Proto_MAP.Activity.MsgGetRankRewardReq, { actId, key }),
        }),
      ),
    );
  }
}

register(monthend_weareward_sys);
