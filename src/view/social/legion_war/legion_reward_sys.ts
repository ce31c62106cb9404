/*
 * Shows what points and ranks bring, on two tabs. The ranks come from a table and are filled in
 * once. The points page joins a table with the player's points and the list of claimed rewards, so
 * it is drawn again when news of either arrives. Nothing is drawn there until the claimed list has
 * come.
 */
import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { isWarRunning } from '../../../helpers/ways/legions';
import { Config } from '../../../tables/config';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { tabsIn } from '../../common/pages/tab_row';
import { view_base } from '../../view_base';
import type { legion_reward_unit } from './legion_reward_unit';
import type { legion_rewardPeo_unit } from './legion_rewardPeo_unit';
import { ownEntry } from './standings';

const POINTS = 1;
const HINT = 1001221;

/** What points and ranks in the war between legions bring. */
export class legion_reward_sys extends view_base {
  tabs!: common_button_unit;
  svPoints!: ScrollView<legion_reward_unit>;
  ndRanks!: Node;
  svRanks!: ScrollView<legion_rewardPeo_unit>;
  lbHint!: Label;
  /**
   * Undefined means that no answer has come yet; an empty list means that nothing has been
   * claimed.
   */
  private claimed: readonly number[] | undefined;

  override initWidget(): void {
    const tabs = tabsIn(SETTING.legionWarRewards);
    const { MsgLastRankReq, MsgGetPointRwdInfoReq } = Proto_MAP.AllianceWar;
    this.lbHint.string = i18n(HINT);
    this.addStateLister(({ list = [] }) => {
      this.claimed = list;
      this.showPoints();
    }, 'MsgGetPointRwdInfoRsp');
    this.followState(() => this.showPoints(), 'AlliWarInfoUpdate', 'MsgLastRankRsp');
    // The bar counts tabs from 1, so tab 1 is `tabs[0]`.
    this.tabs.setData({ list: tabs.map(({ name }) => name), click: tab => this.showTab(tabs[tab - 1].type) });
    this.svRanks.showItem(Object.values(Config('warrolerwd') ?? {}));
    kivra.Net.request(MsgLastRankReq);
    kivra.Net.request(MsgGetPointRwdInfoReq);
  }

  private showTab(type: number): void {
    this.svPoints.node.active = type === POINTS;
    this.ndRanks.active = type !== POINTS;
  }

  private showPoints(): void {
    const { claimed } = this;
    // News of the war can come before the claimed list. Drawing then would offer rewards that may
    // have been claimed already.
    if (!claimed) return;
    // During a war its running points count; after it, those of the last ranking.
    const { roleList } = kivra.NewStore.getData(isWarRunning() ? 'WarInfo' : 'LastRankList');
    // A player without an entry has 0 points.
    const pointMy = ownEntry<{ roleId: number; point: number }>(roleList).entry?.point ?? 0;
    const rows = Object.entries(Config('warpointrwd') ?? {});
    // Keys of the table are strings and the claimed ids are numbers, so "1" has to become 1 before
    // it can be found.
    this.svPoints.showItem(rows.map(([id, cfgInfo]) => ({ cfgInfo, pointMy, rwdGet: claimed.includes(Number(id)) })));
  }
}

register(legion_reward_sys);
