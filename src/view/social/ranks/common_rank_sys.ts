import type { Common } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import type { podium } from '../../../kit/people/podium';
import type { rank_row } from '../../../kit/people/rank_row';
import type { tab_bar } from '../../../kit/tab_bar';
import { lang } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import { BOARDS } from './boards';
import type { common_rank_unit } from './common_rank_unit';

const NONE = 1001693;
const ON_PODIUM = 3;

/** Who leads the server, by level, stage, pass or arena. */
export class common_rank_sys extends view_base {
  tabs!: tab_bar;
  lbTitle!: Label;
  lbValue!: Label;
  podium!: podium;
  svRanks!: ScrollView<common_rank_unit>;
  ndEmpty!: Node;
  own!: rank_row;
  private firstTab = 0;
  private leaders: readonly Common.RankEntry[] = [];

  override initData({ chooseNum = 0 }: { chooseNum?: number } = {}): void {
    this.firstTab = chooseNum;
  }

  override initWidget(): void {
    this.followState(() => this.showBoard(), 'MsgGetRankListRsp', 'MsgRankListRsp');
    this.tabs.choose(this.firstTab);
  }

  /** What is known already stands there until the answer comes. */
  chooseBoard(tab: number): void {
    const { name, value, season, ask } = BOARDS[tab];
    this.lbTitle.string = `${i18n(name)}榜`;
    this.lbValue.string = i18n(value);
    this.podium.setSeason(season);
    ask();
    this.showBoard(0);
  }

  /** Names a place to have the list begin there. */
  private showBoard(start?: number): void {
    const { tell, entries, own } = BOARDS[this.tabs.index];
    const list = entries() ?? [];
    this.leaders = list.slice(0, ON_PODIUM);
    this.podium.setWinners(this.leaders.map(entry => ({ ...entry, facts: [standingOf(entry), tell(entry)] })));
    const places = list.slice(1).map(entry => ({ entry, value: tell(entry) }));
    this.svRanks.showItem(places, start);
    this.ndEmpty.active = !list.length;

    const { name = '', aname = '' } = kivra.DataMgr.getDataInst('Role').getRoleData() ?? {};
    const rank = list.findIndex(({ roleId }) => roleId === RoleId) + 1;
    this.own.setEntry({ rank, name, facts: [aname || i18n(NONE), own()] });
  }

  didClickDetail(_event: unknown, place: unknown): void {
    const leader = this.leaders[Number(place)];
    if (leader) reqRoleInfo(leader.roleId);
  }
}

/** Legion and office. */
function standingOf({ aname, allipos }: Common.RankEntry): string {
  return aname ? `${aname}　${lang.PosName[allipos - 1] ?? ''}` : i18n(NONE);
}

register(common_rank_sys);
