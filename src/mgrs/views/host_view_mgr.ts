import { BATTLE, VIEW } from '../../../content/names';
import type { Component, Node } from '../../engine';
import type { ViewId } from '../../global/views';
import { i18n } from '../../helpers/i18n';
import { showBtnOpenTips } from '../../helpers/ways/gates';
import { openDesignatedUI } from '../../helpers/ways/navigation';
import { lang } from '../../tables/lang_cn';
import type { Notice } from './marquee';
import { TipUnit } from './tip_unit';
import { type Gain, ITEM_TIPS, view_mgr } from './view_mgr';

type Call = () => void;

/** Gains worth a flight: ingots, experience, merit. */
const FLYING = [1, 2, 36];
/** Of an animation over all views, above the middle. */
const RISE = 60;

/** What only host pages and tests ask of the manager; the game runs on the rest. */
export class host_view_mgr extends view_mgr {
  private readonly expTips = new TipUnit('exp_tips_unit', () => this.getInfoView(), 180);

  // ---- views

  getBaseChildUIByName(name: string): Component | null {
    return this.container?.getPreUiJs(name) ?? null;
  }

  closeAllTipsOrPop(): void {
    for (const name of [...this._views.keys()]) if (name.includes('pop') || name.includes('_tips')) this.closeUI(name);
  }

  delayClose(view: { close(): void }, seconds: number): void {
    this.scheduleOnce(() => view.close(), seconds);
  }

  // ---- tips

  showExpTips(text: string): void {
    this.expTips.show(text);
  }

  showGetRwdPop(items: readonly Gain[]): void {
    this.showGetItemTips(items);
  }

  showBtnOpenLvTips(btnId: number): void {
    showBtnOpenTips(btnId);
  }

  /** Lets the icons of currencies fly to the top of the screen. */
  showCurrsFly(ids: readonly number[]): void {
    this.showWith('main_fly_tips', view => view.setCoinArr(ids));
  }

  setCoinGetInfo(items: readonly { id: number }[]): void {
    const ids = items.map(({ id }) => id).filter(id => FLYING.includes(id));
    if (ids.length) this.showCurrsFly(ids);
  }

  /** Plays an animation over all views: once, unless it is told how often. */
  showAnime(id: number, loop = 1, speed?: number): Node {
    const node = kivra.ResMgr.createAnimById(id, loop, undefined, undefined, speed);
    node.setPosition(WinSize.width / 2, RISE - WinSize.height / 2);
    this.getInfoView().addChild(node);
    return node;
  }

  /** Ends the animations that told of something to be had without a fight. */
  _notCardFightTips(record: { upAnim?: Node; czAnim?: Node }): void {
    record.upAnim?.destroy();
    record.czAnim?.destroy();
    record.upAnim = record.czAnim = undefined;
  }

  // ---- dialogs

  /** The callback follows however the player closes the dialog. */
  showNetError(closed: Call): void {
    this.showAlert({ describe: lang.TxtNetErrorTips, oneButton: true, destroyCallback: closed });
  }

  /** The same in a battle, which ends with it. */
  showNetErrorBackBattle(closed: Call): void {
    this.showNetError(() => {
      kivra.GuideMgr.resetGuide();
      globalThis.BattleType = BATTLE.campaign;
      this.closeAllUI();
      kivra.SkillMgr.removeRotateNd();
      closed();
    });
  }

  showPriceTips(describe: string, sureCallback: Call): void {
    this.showAlert({ describe, sureCallback });
  }

  /** Offers the way to the recharge view, or to another one. */
  showGoldNotEnougthPop(titleId = 2100011, descId = 2100145, buttonId = 2100146, viewId: ViewId = VIEW.settings): void {
    if (globalThis.IosWxGame) {
      this.showTips(i18n(1000006));
      return;
    }
    this.showAlert({
      title: i18n(titleId),
      describe: i18n(descId),
      sureText: i18n(buttonId),
      sureCallback: () => {
        this.closeAllUI();
        openDesignatedUI(viewId);
      },
    });
  }

  showItemDetailePop(id: number, withWayButton?: boolean, showWayNow?: boolean): void {
    this.closeUI(ITEM_TIPS);
    this.showWith(ITEM_TIPS, view => {
      view.setData({ itemData: { id } });
      if (withWayButton) view.setBtnList([{ name: '获取途径', callfunc: () => view.showWayBotton() }]);
      if (withWayButton && showWayNow) view.showWayBotton();
    });
  }

  // ---- marquee

  forceHideAllBroadcast(): void {
    this.marquee.forceHide(true);
  }

  cancleForceHideBroadcast(): void {
    this.marquee.forceHide(false);
  }

  hideSnatchBroadcast(): void {
    this.marquee.hideOwn();
  }

  getBroadcastInfo(): readonly Notice[] {
    return this.marquee.notices;
  }

  getCurShowBroadcast(): Notice | undefined {
    return this.marquee.current;
  }

  getAllConvoyInfo(textIds: readonly string[]): Notice[] {
    return this.marquee.unhandled(textIds);
  }

  setConvoyInfo(notice: Notice): void {
    this.marquee.setHandled(notice);
  }
}
