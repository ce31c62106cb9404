/*
 * Builds two rows of tabs from the table `buttonsort` and shows the page that is chosen.
 * `initWidget` lists the groups that have pages, `chooseGroup` fills the lower row with the pages
 * of one group, and `_showView` opens the view of a page. Tabs carry the next step as `clickBack`,
 * and `clickNow` marks the one to start with. `initData` has to come before `initWidget`, or the
 * wanted page is not known when the groups are built.
 */
import { BUTTON } from '../../../../content/names';
import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { TAKEN } from '../../../global/rewards';
import { TaskViewNum, WelfareUI } from '../../../global/views';
import { isBtnOpen } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';
import type { TabData } from '../../common/pages/tab_row';
import type { PageSwitch } from '../../page_switch';
import { view_base } from '../../view_base';
import type { recharge_btn2_unit } from '../recharge/recharge_btn2_unit';
import type { welfare_group_unit } from './welfare_group_unit';

export interface HubTab extends TabData {
  cfgBtn: ButtonsortRow;
  /** Place among the groups. */
  addIdx?: number;
}

/** Groups of pages, as the table of function buttons has them. A page is a view that belongs to one of these buttons. */
export class welfare_base_sys extends view_base {
  vwTopBtn!: ScrollView<welfare_group_unit>;
  vwLitBtn!: ScrollView<recharge_btn2_unit>;
  pages!: PageSwitch;
  ndEmpty!: Node;
  /** `posType` of the groups. */
  posType = 2;
  /**
   * Widths for the tabs of groups and of pages. `HubFrame` sets both, and they are copied into a
   * tab as it is built, so a later change does not reach tabs that already stand.
   */
  btnTopWidth = 0;
  btnWidth = 0;
  /** The function that is shown first. */
  private first = 0;

  override initData({ page = 0 }: { page?: number } = {}): void {
    this.first = page;
  }

  override initWidget(): void {
    // A group whose pages are all closed or gone gets no tab, so a row of pages is not empty when
    // its group is first offered.
    const groups = Object.values(Config('buttonsort') ?? {}).filter(
      row => row.posType === this.posType && isForSale(row) && this.pagesOf(row).length,
    );
    // `findIndex` gives -1 when no group holds the wanted page; `Math.max` turns that into 0, the
    // first group.
    const first = Math.max(
      0,
      groups.findIndex(({ buttonid }) => buttonid?.includes(this.first)),
    );
    const tabs = groups.map((row, addIdx) => ({
      ...tabOf(row, addIdx === first),
      addIdx,
      width: this.btnTopWidth,
      clickBack: () => this.chooseGroup(row),
    }));
    this.vwTopBtn.showItem(tabs, first);
    this.ndEmpty.active = !tabs.length;
  }

  /**
   * Keeps the order of `buttonid`. The same test decides whether a group has a tab and which pages
   * it lists, and it runs again on each choice, so a page that closed meanwhile drops out.
   */
  private pagesOf({ buttonid = [] }: ButtonsortRow): ButtonsortRow[] {
    return buttonid
      .filter(id => isBtnOpen(id) && this._boolActiveFinfish(id))
      .map(id => Config('buttonsort')?.[id])
      .filter(row => !!row && isForSale(row)) as ButtonsortRow[];
  }

  private chooseGroup(group: ButtonsortRow): void {
    const rows = this.pagesOf(group);
    // `first` is not cleared after use, so coming back to the group starts at the wanted page
    // again.
    const first = Math.max(
      0,
      rows.findIndex(({ id }) => id === this.first),
    );
    const tabs = rows.map((row, place) => ({
      ...tabOf(row, place === first),
      width: this.btnWidth,
      clickBack: () => this._showView(row),
    }));
    this.vwLitBtn.showItem(tabs, first);
  }

  /** Whether a page has its tab: the first seven days go when all is claimed. */
  _boolActiveFinfish(btnId: number): boolean {
    // `some` is false for an empty list, so the seven days have no tab while there are no statuses
    // either.
    const { awdStatus = [] } = kivra.DataMgr.getDataInst('Active').getEvent();
    return btnId !== BUTTON.sevenDays || awdStatus.some(status => status !== TAKEN);
  }

  /**
   * A row whose type leads to no view leaves the current page standing. Of several activities only
   * the first is passed on.
   */
  _showView(row: ButtonsortRow): void {
    const name = pageOf(row);
    if (name) this.pages.show(name, { UINum: row.type, actId: row.activityId?.[0] });
  }
}

/**
 * A type found in both maps takes its view from `WelfareUI`.
 */
const pageOf = ({ type }: Partial<ButtonsortRow> = {}): string =>
  (type && (WelfareUI[type] ?? TaskViewNum[type]?.viewName)) || '';

/** Some clients sell nothing. */
const isForSale = ({ screen }: ButtonsortRow) => !(globalThis.HideRecBtn && screen);

/**
 * What tabs of groups and of pages have in common; the callers add the width and the action.
 */
const tabOf = (row: ButtonsortRow, isFirst: boolean) => ({
  name: row.name ?? '',
  btnId: row.id,
  cfgBtn: row,
  clickNow: isFirst,
});

register(welfare_base_sys);
