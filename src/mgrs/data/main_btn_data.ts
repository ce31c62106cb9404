import { BUTTON } from '../../../content/names';
import type { ButtonsortRow } from '../../../content/tables/main/guide.rows';
import type { Node } from '../../engine';
import { getServTime } from '../../helpers/time';
import { Config } from '../../tables/config';
import { answering, DataClass } from './data_class';
import * as badges from './main_btn/badges';
import { loadBattleSpeed, saveBattleSpeed } from './main_btn/battle_speed';
import { ButtonCalls } from './main_btn/calls';
import { clickOf, commonClick } from './main_btn/clicks';
import { loadFirstViews, saveActFirstRed } from './main_btn/first_views';
import { type Buttons, sortedButtons } from './main_btn/rows';
import { extraRules } from './main_btn/rules';
import { ButtonWatch } from './main_btn/watch';

/** Raised once a second while the main screen stands. */
const EVERY_SECOND = [
  'LOCAL_CONVOY_RED_POINT',
  'LOCAL_TIMING_RED_POINT',
  'LOCAL_RICH_RED_POINT',
  'LOCAL_LIMIT_ACT_LIST_RED_POINT',
  'LOCAL_LIMIT_ACT_UPDATE',
  'AUTO_POP_PAGE_EVENT',
] as const;

interface SideButtons {
  getBtnNd(btnId: number): Node | undefined;
}

/** The buttons of the main screen: which there are, when they are open, what they do and when they call. */
export class main_btn_data extends answering(DataClass, badges) {
  private rows!: ReturnType<typeof sortedButtons>;
  private readonly watch = new ButtonWatch(this);
  private readonly closeCalls = new ButtonCalls<() => void>();
  /** Server second of the last events. */
  private lastSecond = Number.NEGATIVE_INFINITY;

  readonly btnClick = (btnId: number, openData?: object): void => clickOf(btnId)(btnId, openData);
  readonly getBtnClick = clickOf;
  readonly commonClick = commonClick;
  readonly saveActFirstRed = saveActFirstRed;
  readonly saveBattleSpeed = saveBattleSpeed;

  override created(): void {
    this.initData();
    // a login tells what was taken before it tells how far the role has come
    for (const name of ['MsgRewardInfoRsp', 'MsgRoleDataRsp', 'MsgMainPassLvUpdate'] as const) {
      this.addStateLister(() => this.updateRewardButton(), name);
    }
    this.addStateLister(() => this.resetFirstActRed(), 'NetReconnected');
  }

  /** Reads the tables and the device anew. */
  initData(): void {
    this.rows = sortedButtons();
    this.watch.begin();
    this.updateRewardButton();
    this.resetFirstActRed();
    this.addScreenBadges();
    this.addGroupBadges();
    kivra.DataMgr.getDataInst('Role').setMainBtnData(this);
    loadBattleSpeed();
  }

  resetFirstActRed(): void {
    loadFirstViews(Object.values(this.getActBtnCfgs()));
  }

  meetsExtraRule(btnId: number): boolean {
    return extraRules[btnId]?.() ?? true;
  }

  // ---- which there are

  getActBtnCfgs(): Buttons {
    return this.rows.ofActivities;
  }

  /** The shown buttons of one place on the screen, by id. */
  getPosBtnCfgs(posType: number): Buttons {
    return this.rows.placed.get(posType) ?? {};
  }

  /** The members of a group button; nothing for other buttons. */
  getGatherBtnCfgs(btnId: number): ButtonsortRow[] | undefined {
    return this.rows.members.get(Number(btnId));
  }

  getFoldBtnIds<Id extends number | string>(ids: readonly Id[]): Id[] {
    return ids.filter(id => Config('buttonsort')?.[String(id)]?.fold);
  }

  // ---- open or closed

  getBtnOpen(btnId: number | string, flags = kivra.DataMgr.getDataInst('Active').getActOpenBtnBoolList()): boolean {
    const id = Number(btnId);
    if (BtnShowState[id] === false || !kivra.DataMgr.getDataInst('Role').getButtonOpenOrClose(id)) return false;
    return !this.rows.ofActivities[id] || !!flags[id];
  }

  getOpenBtnIds<Id extends number | string>(ids: readonly Id[]): Id[] {
    return ids.filter(id => this.getBtnOpen(id));
  }

  getCloseBtnIds<Id extends number | string>(ids: readonly Id[], openIds: readonly Id[]): Id[] {
    return ids.filter(id => !openIds.includes(id));
  }

  setOpenFunc(btnId: number, call: (isOpen: boolean) => void): number {
    return this.watch.add(btnId, call);
  }

  delOpenFunc(id: number, _btnId?: number): void {
    this.watch.remove(id);
  }

  setCloseFunc(btnId: number, call: () => void): number {
    return this.closeCalls.add(btnId, call);
  }

  /** Runs one close callback, or all of a button, for the last time. */
  callCloseFunc(btnId: number, id?: number): void {
    for (const call of this.closeCalls.take(btnId, id)) call();
  }

  /** What time does to the main screen. True while there are buttons that have not been looked at. */
  updateBtnOpen(): boolean {
    const now = getServTime();
    if (now - this.lastSecond >= 0.5) {
      this.lastSecond = now;
      for (const name of EVERY_SECOND) kivra.NewStore.triggerDesignListener(name);
    }
    if (this.watch.isResting(now)) return false;
    this.watch.update(kivra.DataMgr.getDataInst('Active').updateActOpenBtn());
    return true;
  }

  // ---- the button that shows what opens next

  /** It stays while functions are still to open, or their rewards wait. */
  private updateRewardButton(): void {
    const { list: taken = [] } = kivra.NewStore.getData('getRwdList');
    const role = kivra.DataMgr.getDataInst('Role');
    const ids = Object.keys(Config('buttonrwd') ?? {}).map(Number);
    BtnShowState[BUTTON.nextFunction] = !ids.every(id => taken.includes(id) && role.getButtonOpenOrClose(id));
    this.watch.setOpenState(BUTTON.nextFunction, this.getBtnOpen(BUTTON.nextFunction));
  }

  /** The functions that are open and have a reward for it. */
  getFuncHaveOpen(): number[] {
    const role = kivra.DataMgr.getDataInst('Role');
    const ids = Object.keys(Config('buttonrwd') ?? {}).map(Number);
    return ids.filter(id => role.getButtonOpenOrClose(id));
  }

  /** The button's node at the left side of the idle stage. */
  getMainSideBtn(btnId: number): Node | undefined {
    const hud = kivra.ViewMgr.getUIByName('main_scene_sys')?.find('main_sceneUI_sys');
    const buttons = hud?.find('ndLeftBtns')?.getComponent('main_btns_unit') as SideButtons | null | undefined;
    return buttons?.getBtnNd(btnId);
  }

  // ---- badges of screens and groups

  /** A screen without a badge of its own calls while one of its pages does. */
  private addScreenBadges(): void {
    const { RPMgr } = kivra;
    const entries = RPMgr.getRedCfgs();
    for (const { id, buttonid: pages = [] } of Object.values(Config('buttonsort') ?? {})) {
      if (!pages.length || entries[id]) continue;
      const event = [...new Set(pages.flatMap(page => entries[page]?.event ?? []))];
      RPMgr.setRedCfg(id, { dcls: '', func: '', event, value: () => pages.some(page => RPMgr.ask(page)) });
    }
  }

  private addGroupBadges(): void {
    const entries = kivra.RPMgr.getRedCfgs();
    for (const [id, members] of this.rows.members) {
      const before = entries[id];
      const event = members.flatMap(member => entries[member.id]?.event ?? []);
      kivra.RPMgr.setRedCfg(id, {
        dcls: 'MainBtn',
        func: 'actBtnsRed',
        event: [...event, 'LOCAL_TIMING_RED_POINT'],
        own: before ? (before.own ?? [before]) : [],
      });
    }
  }
}
