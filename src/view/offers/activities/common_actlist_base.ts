import type { ButtonsortRow } from '../../../../content/tables/main/guide.rows';
import type { RowPrefab } from '../../../core/list/scroll_view_item';
import { type Component, type Label, type Node, register } from '../../../engine';
import { TaskViewNum } from '../../../global/views';
import { isBtnOpen } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import type { tab_strip } from '../../../kit/tab_strip';
import { tabWidth } from '../../../kit/tabs';
import { Config } from '../../../tables/config';
import type { common_topbtn_unit } from '../../common/pages/common_topbtn_unit';
import type { PageSwitch } from '../../page_switch';
import { view_base } from '../../view_base';

/** What a page gets, in `initData` and once more in `setData`, if it has that. */
export interface ActivityPageData {
  /** Its function. */
  btnId: number;
  /** The look of a festival. */
  showType?: number;
}

interface Page extends Component {
  setData?(data: ActivityPageData): void;
  /** Something on it reaches over the tabs. */
  risesOverTabs?: boolean;
  /** Tells by itself how long it is open. */
  time?: countdown;
}

interface OpenData {
  btnId?: number | null;
  /** The function that is shown first. */
  page?: number;
}

/** More of them scroll. */
const TABS_IN_SIGHT = 4;

/** A screen of activities: each that runs has its tab and its page. Which belong to it, the row of its button says. */
export class common_actlist_base extends view_base {
  /** Festivals bear their names as pictures. */
  lbTitle: Label | undefined;
  strip!: tab_strip;
  ndTabs!: Node;
  pfbTab!: RowPrefab<common_topbtn_unit>;
  pages!: PageSwitch;
  ndEmpty!: Node;
  /** How long a page is open that does not tell. */
  ndTime!: Node;
  time!: countdown;
  /** Of each tab; 0: they share the screen's. */
  btnWidth = 0;
  private openData: OpenData = {};

  override initData(data: OpenData = {}): void {
    this.openData = data;
  }

  override initWidget(): void {
    const { btnId, page } = this.openData;
    if (this.lbTitle) this.lbTitle.string = Config('buttonsort')?.[btnId ?? 0]?.name ?? '';
    const { rows } = this;
    const first = Math.max(
      0,
      rows.findIndex(({ id }) => id === page),
    );
    const width = this.btnWidth || tabWidth(Math.min(TABS_IN_SIGHT, rows.length));
    rows.forEach((row, place) => {
      this.addTab(row, place, { width, clickNow: place === first });
    });
    this.ndEmpty.active = !rows.length;
    this.schedule(() => this.showEnd(), 1);
  }

  /** The functions that have a page now. */
  private get rows(): ButtonsortRow[] {
    const { buttonid = [] } = Config('buttonsort')?.[this.openData.btnId ?? 0] ?? {};
    return buttonid.flatMap(id => Config('buttonsort')?.[id] ?? []).filter(row => this.isShown(row));
  }

  /** Whoever is still here when the last activity ends is told so. */
  private showEnd(): void {
    if (this.ndEmpty.active) return;
    kivra.DataMgr.getDataInst('Active').updateActOpenBtn();
    if (this.rows.length) return;
    for (const { node } of [this.strip, this.pages]) node.active = false;
    this.ndEmpty.active = true;
  }

  private isShown(row: ButtonsortRow): boolean {
    const isOn = kivra.DataMgr.getDataInst('Active').isShowComposeAct(this.openData.btnId ?? 0, row.id);
    return isOn && isBtnOpen(row.id) && this.isForSale(row);
  }

  /** Some clients sell nothing. */
  protected isForSale({ screen }: ButtonsortRow): boolean {
    return !(globalThis.HideRecBtn && screen);
  }

  private addTab(row: ButtonsortRow, place: number, look: { width: number; clickNow: boolean }): void {
    const node = this.pfbTab.instantiate();
    const tab = node.getComponent(this.pfbTab.script) as common_topbtn_unit;
    tab._parentScrollview = this.ndTabs;
    this.ndTabs.addChild(node);
    const clickBack = () => {
      this.strip.show(node);
      this.showPage(row);
    };
    tab.initData(place, { name: row.name ?? '', btnId: row.id, ...look, clickBack });
  }

  private showPage(row: ButtonsortRow): void {
    const data = { btnId: row.id, showType: TaskViewNum[row.type ?? 0]?.showType };
    this.pages.show<string>(viewOf(row), data, (page: Page | null) => {
      if (!page) return;
      this.pages.node.parent!.zIndex = Number(!!page.risesOverTabs);
      const [activity] = row.activityId ?? [];
      this.ndTime.active = !!activity && !page.time;
      if (activity) this.time.countToEndOf(activity);
      page.setData?.(data);
    });
  }
}

const viewOf = ({ type }: ButtonsortRow) => TaskViewNum[type ?? 0]?.viewName ?? '';

register(common_actlist_base);
