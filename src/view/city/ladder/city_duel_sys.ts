import { BUTTON } from '../../../../content/names';
import { register } from '../../../engine';
import type { ViewName } from '../../../global/view_names';
import { TaskViewNum } from '../../../global/views';
import type { tab_bar } from '../../../kit/tab_bar';
import { Config } from '../../../tables/config';
import type { PageSwitch } from '../../page_switch';
import { view_base } from '../../view_base';

/** Functions whose views are the pages: ladder, tournament, hegemony. */
const PAGES = [BUTTON.ladder, BUTTON.tournament, BUTTON.hegemony];

/** Where players fight each other. */
export class city_duel_sys extends view_base {
  tabs!: tab_bar;
  pages!: PageSwitch;
  private firstTab = 0;
  /** The tab whose page is shown. */
  private shown = -1;

  override initData({ chooseNum = 0 }: { chooseNum?: number } = {}): void {
    this.firstTab = chooseNum;
  }

  override initWidget(): void {
    const role = kivra.DataMgr.getDataInst('Role');
    PAGES.forEach((button, tab) => {
      this.tabs.tabs[tab].active = role.getButtonOpenOrClose(button);
    });
    this.tabs.choose(this.tabs.tabs[this.firstTab].active ? this.firstTab : 0);
  }

  showPage(tab: number): void {
    const { shown } = this;
    if (tab === shown) return;
    const name = TaskViewNum[Config('buttonsort')?.[PAGES[tab]]?.type ?? 0]?.viewName as ViewName;
    this.pages.show(name as string, undefined, page => {
      if (page) this.shown = tab;
      // the page before stays, or the first one comes
      else if (tab) this.tabs.choose(Math.max(0, shown));
    });
  }
}

register(city_duel_sys);
