import type { Node } from '../../engine';
import { getServTime } from '../../helpers/time';
import { Config } from '../../tables/config';
import type { RedPointEntry, RedPointValue } from '../redpoint/keys';
import { loadBattleSpeed, saveBattleSpeed } from './main_btn/battle_speed';
import { BtnNameId, clickOf, commonClick } from './main_btn/clicks';
import { loadFirstViews, saveActFirstRed } from './main_btn/first_views';
import { extraRules } from './main_btn/rules';
import { ButtonStates } from './main_btn/states';

/** Raised once a second while the main screen stands. */
const EVERY_SECOND = [
  'LOCAL_CONVOY_RED_POINT',
  'LOCAL_TIMING_RED_POINT',
  'LOCAL_RICH_RED_POINT',
  'LOCAL_LIMIT_ACT_LIST_RED_POINT',
  'LOCAL_LIMIT_ACT_UPDATE',
  'AUTO_POP_PAGE_EVENT',
];

interface SideButtons {
  getBtnNd(btnId: number): Node | undefined;
}

/** The buttons of the main screen: which there are, when they are open, what they do and when they call. */
export class main_btn_data extends ButtonStates {
  /** Server second of the last events. */
  private lastSecond = Number.NEGATIVE_INFINITY;

  readonly btnClick = (btnId: number, openData?: object): void => clickOf(btnId)(btnId, openData);
  readonly getBtnClick = clickOf;
  readonly commonClick = commonClick;
  readonly saveActFirstRed = saveActFirstRed;
  readonly saveBattleSpeed = saveBattleSpeed;

  override created(): void {
    this.initData();
    for (const name of ['MsgMailUpdate', 'MsgMailDataRsp', 'MsgMailListRsp']) {
      this.addStateLister(() => this.updateMailButton(), name);
    }
    this.addStateLister(() => this.updateRewardButton(), 'MsgRewardInfoRsp');
    this.addStateLister(() => this.resetFirstActRed(), 'NetReconnected');
  }

  /** Reads the tables and the device anew. */
  initData(): void {
    this.sortButtons();
    this.updateMailButton();
    this.updateRewardButton();
    this.resetFirstActRed();
    this.addGroupBadges();
    kivra.DataMgr.getDataInst('Role').setMainBtnData(this);
    loadBattleSpeed();
  }

  resetFirstActRed(): void {
    loadFirstViews(Object.keys(this.getActBtnCfgs()));
  }

  meetsExtraRule(btnId: number): boolean {
    return extraRules[btnId]?.() ?? true;
  }

  /** One frame of the main screen. */
  updateBtnOpen(): void {
    const now = getServTime();
    if (now - this.lastSecond >= 0.5) {
      this.lastSecond = now;
      for (const name of EVERY_SECOND) kivra.NewStore.triggerDesignListener(name);
    }
    if (!this.isResting(now)) this.updateSlice(kivra.DataMgr.getDataInst('Active').updateActOpenBtn());
  }

  // ---- buttons that come and go with what is behind them

  private updateMailButton(): void {
    this.show(BtnNameId.MAIL, !!kivra.NewStore.getData('mailInfo').list?.some(({ status }) => !status));
  }

  /** Functions that are still to open, or whose reward waits. */
  private updateRewardButton(): void {
    const { list: taken = [] } = kivra.NewStore.getData('getRwdList');
    const role = kivra.DataMgr.getDataInst('Role');
    const ids = Object.keys(Config('buttonrwd') ?? {}).map(Number);
    this.show(BtnNameId.FuncOpen, !ids.every(id => taken.includes(id) && role.getButtonOpenOrClose(id)));
  }

  private show(btnId: number, isShown: boolean): void {
    BtnShowState[btnId] = isShown;
    this.setOpenState(btnId, this.getBtnOpen(btnId));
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

  // ---- badges of groups

  /** A group calls while one of its open members does. */
  actBtnsRed(groupId: number): RedPointValue {
    const { RPMgr } = kivra;
    const entries = RPMgr.getRedCfgs();
    const ask = (id: number, entry?: RedPointEntry) => {
      if (entry && !RPMgr.isKnown(entry)) return false;
      return (entry && RPMgr.evaluate(entry, id)) || FirstRedBtnIds[id];
    };
    const members = Object.values(this.getPosBtnCfgs(Config('buttonsort')?.[groupId]?.viewpos ?? 0));
    for (const { id } of members) {
      const value = this.getBtnOpen(id) && ask(id, entries[id]);
      if (value) return value;
    }
    for (const own of entries[groupId]?.own ?? []) {
      const value = ask(groupId, own);
      if (value) return value;
    }
    return false;
  }

  private addGroupBadges(): void {
    const entries = kivra.RPMgr.getRedCfgs();
    for (const id of this.groupIds) {
      const before = entries[id];
      const members = this.getGatherBtnCfgs(id) ?? [];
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
