import { Align, type Component, type Label, type Node, type Prefab, register } from '../../../engine';
import { BaseUiData, type TabLayout, type ViewId } from '../../../global/views';
import { i18n } from '../../../helpers/i18n';
import { tabWidth } from '../../../kit/tabs';
import { Config } from '../../../tables/config';
import { PageSwitch } from '../../page_switch';
import { view_base } from '../../view_base';
import type { common_newbtn_unit } from './common_newbtn_unit';

type PageRow = NonNullable<TabLayout['list']>[number];
/** A data class, as tables see it. */
type Questions = Record<string, ((self: unknown) => unknown) | undefined>;

/** Where pages begin below the tabs. */
const BELOW_TABS = 84;

/** What the way to a view by its number makes of the view's entry. */
interface OpenData {
  /** Names the pages. */
  ComBaseId?: string;
  /** The first page. */
  goData?: number;
  chooseNum?: number;
  btnId?: number | null;
  /** The tab of the legion's hub, and the seat of its war that opens at once. */
  typeBtn?: number;
  enterSceneId?: number;
  BroadCastPosY?: number;
  backViewId?: ViewId;
  backData?: object;
}

/** A screen that shows one of several views as its page. */
export class common_uibase_sys extends view_base {
  lbTitle!: Label;
  /** Where pages stand. */
  parAddNode!: Node;
  ndTabs!: Node;
  pfTab!: Prefab<common_newbtn_unit>;

  private _allInitData: OpenData = {};
  private _closeCallBack: (() => unknown) | undefined;
  private pages!: PageSwitch;
  /** By page; those that are not to be seen have none. */
  private tabs: (common_newbtn_unit | undefined)[] = [];

  override initData(data: OpenData = {}): void {
    this._allInitData = data;
    this.setBackViewData(data);
    this.broadCastPosY = data.BroadCastPosY || this.broadCastPosY;
  }

  override onLoad(): void {
    super.onLoad();
    const { btnId, goData, chooseNum } = this._allInitData;
    const { floorTop, createButtonBtn, bottomHide } = this.layout;
    this.setSpTitle(buttonName(btnId));
    if (createButtonBtn && !bottomHide) this.addTabs();
    // a page on the container itself covers its frame, and with it the tabs
    this.pages = (floorTop || createButtonBtn ? this.parAddNode : this.node).addComponent(PageSwitch);
    this.chooseRightBtn(goData || chooseNum || 0);
  }

  protected get layout(): TabLayout {
    return BaseUiData[this._allInitData.ComBaseId ?? ''] ?? {};
  }

  private get rows(): readonly PageRow[] {
    return this.layout.list ?? [];
  }

  // ---- pages

  /** Shows a page. Without any to show there is nothing to stay open for. */
  chooseRightBtn(index: number): void {
    const { panelUI = '', args } = this.rows[index] ?? {};
    this.pages.show(panelUI, { initData: this._allInitData, args, openId: index }, page => {
      if (page) this.selectTab(index);
      else if (!this.pages.page) this.close();
    });
  }

  getComBaseKey(): string | undefined {
    return this._allInitData.ComBaseId;
  }

  getUINode(): Node | null {
    return this.pages.page;
  }

  getPreUiJs(name: string): Component | null {
    return this.pages.page?.getComponent(name) ?? null;
  }

  // ---- tabs

  private addTabs(): void {
    const shown = this.rows.map((_row, index) => this.getBtnActiveShow(index));
    const width = tabWidth(shown.filter(Boolean).length);
    this.tabs = this.rows.map(({ btnId, i18nId }, index) => {
      if (!shown[index]) return undefined;
      const node = this.pfTab.instantiate();
      this.ndTabs.addChild(node);
      const tab = node.getComponent(this.pfTab.script) as common_newbtn_unit;
      const name = i18nId ? i18n(i18nId) : buttonName(btnId);
      tab.setData({ name, btnId, width, clickBack: () => this.chooseRightBtn(index) });
      return tab;
    });
    const area = this.parAddNode.getComponent(Align) as Align;
    area.top = BELOW_TABS;
    area.arrange();
  }

  private selectTab(index: number): void {
    this.tabs.forEach((tab, each) => {
      tab?.setSelect(each === index);
    });
  }

  /** Whether a page has its tab in sight. */
  getBtnActiveShow(index: number): boolean {
    const { hide, activity, showBtnFun } = this.rows[index] ?? {};
    const { DataMgr } = kivra;
    if (hide) return false;
    if (activity && !DataMgr.getDataInst('Active').isActivityShow(activity)) return false;
    const owner = showBtnFun && (DataMgr.getDataInst(showBtnFun.DataName as never) as Questions | undefined);
    const ask = owner?.[showBtnFun?.FuncName ?? ''];
    return ask ? !!ask.call(owner, owner) : true;
  }

  // ---- its frame

  /** Titles are words on the plaque. */
  setSpTitle(title: string): void {
    if (title) this.lbTitle.string = title;
  }

  /** Runs before the way back closes the screen; an answer of 1 keeps it open. */
  setCloseCallBack(callback: () => unknown): void {
    this._closeCallBack = callback;
  }

  didClickbackBtn(): void {
    if (this._closeCallBack?.() !== 1) this.close();
  }
}

function buttonName(id?: number | null): string {
  return Config('buttonsort')?.[id ?? '']?.name ?? '';
}

register(common_uibase_sys);
