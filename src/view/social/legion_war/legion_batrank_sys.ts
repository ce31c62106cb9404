import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { tabsIn } from '../../common/pages/tab_row';
import { view_base } from '../../view_base';
import { role } from '../legions/legions';
import type { legion_batrank_unit, Ranked } from './legion_batrank_unit';

const [LEGIONS, PLAYERS] = [1, 2];

/** Who stands where in the war: legions, players, and those of the own legion. */
export class legion_batrank_sys extends view_base {
  tabs!: common_button_unit;
  svRanks!: ScrollView<legion_batrank_unit>;
  ndNone!: Node;
  private type = LEGIONS;

  override initWidget(): void {
    const tabs = tabsIn(SETTING.legionWarRanks);
    this.followState(() => this.showList(), 'MsgLastRankRsp', 'MsgAllianceMemberListRsp');
    this.tabs.setData({
      list: tabs.map(({ name }) => name),
      click: tab => {
        this.type = tabs[tab - 1].type;
        this.svRanks.scrollToTop();
        this.showList();
      },
    });
    kivra.Net.request(Proto_MAP.AllianceWar.MsgLastRankReq);
    kivra.Net.request(Proto_MAP.Alliance.MsgAllianceMemberListReq, { allianceId: role().getRoleData()?.aid });
  }

  private showList(): void {
    const list = this.entries;
    this.svRanks.showItem(list);
    this.ndNone.active = !list.length;
  }

  private get entries(): readonly Ranked[] {
    const { aidList = [], roleList = [] } = kivra.NewStore.getData('LastRankList');
    if (this.type === LEGIONS) return aidList;
    if (this.type === PLAYERS) return roleList;
    const members = new Set(kivra.NewStore.getData('allianceMemInfo').list?.map(({ roleId }) => roleId));
    const ranked = roleList.map((entry, index) => ({ ...entry, rankNum: index + 1 }));
    return ranked.filter(({ roleId }) => members.has(roleId));
  }
}

register(legion_batrank_sys);
