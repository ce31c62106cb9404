import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { TaskViewNum } from '../../../global/views';
import { tabWidth } from '../../../kit/tabs';
import { Config } from '../../../tables/config';
import type { common_newbtn_unit } from '../../common/pages/common_newbtn_unit';
import type { PageSwitch } from '../../page_switch';
import { view_base } from '../../view_base';

const RULES = 2200009;

interface HallData {
  /** The banquet that somebody invites to. */
  uid?: number;
  /** The function whose page comes first. */
  page?: number;
}

/** The banquet hall: its pages belong to functions, which share a `posType`. */
export class banquet_base_sys extends view_base {
  vwTopBtn!: ScrollView<common_newbtn_unit>;
  pages!: PageSwitch;
  posType = 10;
  private openData: HallData = {};

  override initData(data: HallData = {}): void {
    this.openData = data;
  }

  override initWidget(): void {
    const rows = Object.values(Config('buttonsort') ?? {}).filter(({ posType }) => posType === this.posType);
    const first = Math.max(
      0,
      rows.findIndex(({ id }) => id === this.openData.page),
    );
    const tabs = rows.map(({ id, name = '', type }, place) => ({
      name,
      btnId: id,
      width: tabWidth(rows.length),
      clickNow: place === first,
      clickBack: (tab: { setSelect(on: boolean): void }) => {
        tab.setSelect(true);
        this.showPage(type);
      },
    }));
    this.vwTopBtn.showItem(tabs);
  }

  private showPage(view = 0): void {
    const name = TaskViewNum[view]?.viewName;
    if (name) this.pages.show<string>(name, { UINum: view, uid: this.openData.uid });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(RULES);
  }
}

register(banquet_base_sys);
