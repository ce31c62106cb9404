import type { CountryFight } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { stepsReached } from '../../../kit/offers/milestone_track';
import type { progress_bar } from '../../../kit/progress_bar';
import type { row_grid } from '../../../kit/row_grid';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { TabData, TabRow } from '../../common/pages/tab_row';
import { common_shop_base } from '../../common/shops/common_shop_base';
import type { fight_box_unit } from './fight_box_unit';
import type { fight_reward_unit } from './fight_reward_unit';

const TEXT = { total: 1002479, way: 1002487 };
const EXPLOITS = 1;

interface ExploitTab extends TabData {
  type: number;
}

const war = () => kivra.NewStore.getData('fightWorld');

/** What the player has done for his country today, what that brings, and what the currency of merits buys. */
export class fight_reward_sys extends common_shop_base {
  svTabs!: row_grid<TabRow>;
  ndExploits!: Node;
  ndShop!: Node;
  txtTotal!: Label;
  bar!: progress_bar;
  svBoxes!: row_grid<fight_box_unit>;
  svWays!: ScrollView<fight_reward_unit>;
  override _selectType = 26;
  private tab: TabRow | undefined;

  protected override _initView(): void {
    const clickBack = (row: TabRow) => this.chooseTab(row);
    const tabs = setting(SETTING.exploitTabs, []).map((name, place): ExploitTab => {
      return { type: place + 1, name, width: 228, clickNow: !place, clickBack };
    });
    this.svTabs.showItem(tabs);
    this.followState(() => this.showExploits(), 'MsgExploitInfoUpdate');
    this.addStateLister(({ id }: CountryFight.MsgGetExploitBoxRsp) => this.showGains(id), 'MsgGetExploitBoxRsp');
  }

  private chooseTab(row: TabRow): void {
    this.tab?.setSelect(false);
    this.tab = row;
    row.setSelect(true);
    const isShop = (row.btnData as ExploitTab).type !== EXPLOITS;
    this.ndExploits.active = !isShop;
    this.ndShop.active = isShop;
    if (!isShop) {
      this.showExploits();
      return;
    }
    this._wayName = i18n(TEXT.way);
    this._showShopTank();
  }

  private showExploits(): void {
    const { dailyexploit = 0, exploitbox = [] } = war();
    const boxes = Object.values(Config('warfarebox') ?? {});
    this.txtTotal.string = i18n(TEXT.total, dailyexploit);
    const marks = boxes.map(({ num = 0 }) => num);
    this.bar.setProgress(stepsReached(marks, dailyexploit) / marks.length);
    this.svBoxes.showItem(boxes.map((boxCfg, place) => ({ boxCfg, status: exploitbox[place] ?? 0 })));
    this.svWays.showItem(Object.values(Config('warfare') ?? {}).map(warCfg => ({ warCfg })));
  }

  /** A box may unlock another team. */
  private showGains(id: number): void {
    kivra.ViewMgr.showRewardGet(getItemDataAtStr(Config('warfarebox')?.[id]?.reward, false));
    const groupKey = setting(SETTING.warTeams, [])
      .map(Number)
      .indexOf(war().totalbox ?? 0);
    if (groupKey >= 0) kivra.ViewMgr.showUI('fight_newgroup_sys', null, 0, { groupKey });
  }
}

register(fight_reward_sys);
