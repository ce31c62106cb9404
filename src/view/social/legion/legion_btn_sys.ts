import { SETTING } from '../../../../content/names';
import { ORE_WAR_STAGE } from '../../../../content/rules/ore_war';
import { type Node, type Prefab, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { lastStage } from '../../../helpers/ways/stages';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { tabsIn } from '../../common/pages/tab_row';
import type { PageSwitch } from '../../page_switch';
import { view_base } from '../../view_base';
import { CALLS } from './badges';

const PAGES: Record<number, string> = {
  1: 'legion_member_sys',
  2: 'legion_build_sys',
  3: 'legion_attradd_sys',
  4: 'legion_protect_sys',
  5: 'legion_battle_sys',
  6: 'legion_shop_sys',
  7: 'legion_mining_sys',
};
const ORE_WAR = 7;
const NOT_FAR_ENOUGH = 1001048;
/** By place: requests to join, the war, ore to collect. */
const BADGES = [CALLS.requests, 0, 0, 0, CALLS.war, 0, CALLS.mines];
const TAB_WIDTH = 118;

/** What the container gives to its page, and this one to its own. */
interface PageData {
  initData?: { typeBtn?: number };
}

/** The own legion: a row of tabs, and the page of the chosen one. */
export class legion_btn_sys extends view_base {
  pfTabs!: Prefab<common_button_unit>;
  ndTabs!: Node;
  pages!: PageSwitch;
  private openData: PageData = {};

  override initData(data: PageData = {}): void {
    this.openData = data;
  }

  override initWidget(): void {
    this.addStateLister(({ data = [] }) => {
      if (data.some(({ name, value }) => name === 'aid' && !Number(value))) kivra.ViewMgr.closeUI('common_uibase_sys');
    }, 'MsgRoleAttrUpdate');
    this.addTabs();
  }

  private addTabs(): void {
    const tabs = tabsIn(SETTING.legionTabs);
    const types = tabs.map(({ type }) => type);
    const node = this.pfTabs.instantiate();
    this.ndTabs.addChild(node);
    const bar = node.getComponent(this.pfTabs.script) as common_button_unit;
    bar.ndButton.width = TAB_WIDTH;
    bar.setData({
      list: tabs.map(({ name }) => name),
      point: BADGES,
      select: types.indexOf(this.openData.initData?.typeBtn ?? 1) + 1,
      boolClick: tab => this.mayOpen(types[tab - 1]),
      click: tab => this.pages.show(PAGES[types[tab - 1]], this.openData),
    });
  }

  private mayOpen(type: number): boolean {
    if (type === ORE_WAR && lastStage() < ORE_WAR_STAGE) {
      tell(NOT_FAR_ENOUGH, ORE_WAR_STAGE);
      return false;
    }
    return true;
  }
}

register(legion_btn_sys);
