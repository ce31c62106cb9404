import { VIEW } from '../../../content/names';
import { countText } from '../../../content/rules/terms';
import type { Component, Node } from '../../engine';
import type { DataOf, ScriptOf } from '../../global/view_names';
import type { ViewId } from '../../global/views';
import { i18n } from '../../helpers/i18n';
import { setItemRichtext } from '../../helpers/texts/markup';
import { showBtnOpenTips } from '../../helpers/ways/gates';
import { openDesignatedUI } from '../../helpers/ways/navigation';
import { Config } from '../../tables/config';
import { lang } from '../../tables/lang_cn';
import { LoadingCircle } from './loading_circle';
import { type ChatPush, Marquee, type Notice } from './marquee';
import { isInFront, nodesOnPath } from './node_path';
import { TipUnit } from './tip_unit';
import { Views } from './views';

type Call = () => void;
type AlertOptions = Parameters<ScriptOf<'common_alert6_pop'>['ask']>[0];

interface Gain {
  id: number;
  count: number;
}

const ITEM_TIP_SECONDS = 0.3;
/** Gains worth a flight: ingots, experience, merit. */
const FLYING = [1, 2, 36];
/** Gets its notice's data, though it shows none of it. */
const RED_BAG: string = 'friend_redbag_anim';
const RED_BAG_Z = 996;
const REAL_NAME_Z = 999;
const LOADING = 'loading_login_sys';
const OVER_LOADING_Z = 1000;
const ITEM_TIPS = 'common_itemTips_pop';

/** Opens and closes views, and tells the player things: tips, questions, notices. */
export class view_mgr extends Views {
  private readonly circle = new LoadingCircle(this);
  private readonly tips = new TipUnit('main_tips_unit', () => this.getInfoView(), 180);
  private readonly rewardTips = new TipUnit('main_reward_unit', () => this.getInfoView(), 500);
  private readonly expTips = new TipUnit('exp_tips_unit', () => this.getInfoView(), 180);
  private marquee!: Marquee;

  protected override listen(): void {
    super.listen();
    this.marquee = new Marquee(this);
  }

  // ---- paths to nodes, for the tutorial

  /** The nodes along "view/node/node", or nothing while the view is not in front. */
  getNodeFromPath(path: string, depth?: number): Node[] | null {
    if (typeof path !== 'string' || !path) return null;
    const parts = path.split('/');
    return isInFront(this, parts[0]) ? nodesOnPath(this, parts, depth) : null;
  }

  _getNodes(parts: readonly string[], depth?: number): Node[] | null {
    return nodesOnPath(this, parts, depth);
  }

  /** The component named like the last node of a path. */
  getScriptFromPath(path: string, depth?: number): Component | null {
    const last = nodesOnPath(this, path.split('/'), depth)?.at(-1);
    return last?.getComponent(last.name) ?? null;
  }

  // ---- tips

  showTips(text: string, color?: string): void {
    this.tips.show(text, color);
  }

  showRewardTips(text: string, color?: string): void {
    this.rewardTips.show(text, color);
  }

  showExpTips(text: string): void {
    this.expTips.show(text);
  }

  hideTips(): void {
    this.tips.hide();
    this.rewardTips.hide();
  }

  /** Names what the player got, one thing after the other. */
  showGetItemTips(items: readonly Gain[]): void {
    items.forEach(({ id, count }, place) => {
      this.scheduleOnce(() => {
        if (!Config('item')?.[id]) {
          console.error('---->item表没有这个id', id);
          return;
        }
        this.showRewardTips(`${lang.TxtGet} ${setItemRichtext(id, null, countText(count))}`);
      }, place * ITEM_TIP_SECONDS);
    });
  }

  showGetRwdPop(items: readonly Gain[]): void {
    this.showGetItemTips(items);
  }

  showBuyMallSuccTips({ list = [] }: { list?: readonly Gain[] }): void {
    this.showGetItemTips(list);
  }

  /** Lets the icons of currencies fly to the top of the screen. */
  showCurrsFly(ids: readonly number[]): void {
    this.showWith('main_fly_tips', view => view.setCoinArr(ids));
  }

  setCoinGetInfo(items: readonly { id: number }[]): void {
    const ids = items.map(({ id }) => id).filter(id => FLYING.includes(id));
    if (ids.length) this.showCurrsFly(ids);
  }

  // ---- dialogs

  /** Asks a question. It takes the place of one that is still open; of several at once the last one counts. */
  showAlert(options: AlertOptions): void {
    // the loading view would hide it in its usual place
    const isLoading = this.isUIShow(LOADING);
    this.showWith('common_alert6_pop', dialog => dialog.ask(options), isLoading ? OVER_LOADING_Z : 0, isLoading);
  }

  /** The callback follows however the player closes the dialog. */
  showNetError(closed: Call): void {
    this.showAlert({ describe: lang.TxtNetErrorTips, oneButton: true, destroyCallback: closed });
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

  showRule(i18Id: number | string, titleId?: number | string, underId?: number | string, txtMid?: boolean): void {
    this.showUI('common_rule_pop', null, 0, { i18Id, titleId, underId, txtMid });
  }

  showRewardGet(itemList: readonly Gain[]): void {
    this.showUI('common_get_sys', null, 0, { itemList });
  }

  /** Offers more tries. With the flag only when today's are used up: true means that there are some left. */
  showBuyCount(data: DataOf<'common_count_pop'> & { id: number }, onlyWhenUsedUp?: boolean): boolean {
    const counter = kivra.NewStore.getData('countInfo').data?.[data.id];
    if (!counter) {
      console.log('没有配置id----->', data.id);
      return false;
    }
    if (onlyWhenUsedUp && counter.today > 0) return true;
    this.showUI('common_count_pop', null, 0, data);
    return !onlyWhenUsedUp;
  }

  showItemTips({ data }: { data: object }): void {
    this.closeUI(ITEM_TIPS);
    this.showWith(ITEM_TIPS, view => view.setData(data));
  }

  showItemDetailePop(id: number, withWayButton?: boolean, showWayNow?: boolean): void {
    this.closeUI(ITEM_TIPS);
    this.showWith(ITEM_TIPS, view => {
      view.setData({ itemData: { id } });
      if (withWayButton) view.setBtnList([{ name: '获取途径', callfunc: () => view.showWayBotton() }]);
      if (withWayButton && showWayNow) view.showWayBotton();
    });
  }

  showRealNamePop(data: object): void {
    this.showUI('login_real_name_pop', null, REAL_NAME_Z, data);
  }

  showBtnOpenLvTips(btnId: number): void {
    showBtnOpenTips(btnId);
  }

  // ---- marquee

  showBroadcast(push: ChatPush): void {
    this.marquee.show(push);
  }

  cleanAllBroadcast(): void {
    this.marquee.clear();
  }

  forceHideAllBroadcast(): void {
    this.marquee.forceHide(true);
  }

  cancleForceHideBroadcast(): void {
    this.marquee.forceHide(false);
  }

  hideSnatchBroadcast(): void {
    this.marquee.hideOwn();
  }

  /** Without a height the view in front says where the marquee runs. */
  setBroadcastPos(y = heightIn(this.topUI())): void {
    this.marquee.moveTo(y);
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

  showRedBag(data: object): void {
    this.closeUI(RED_BAG);
    this.showUI(RED_BAG, null, RED_BAG_Z, data, true);
  }

  // ---- loading circle

  showLoadingCircle(name?: string): void {
    this.circle.show(name);
  }

  hideLoadingCircle(name?: string): void {
    this.circle.hide(name);
  }
}

function heightIn(view: Node | undefined): number {
  return (view?.getComponent(view.name) as { broadCastPosY?: number } | null | undefined)?.broadCastPosY ?? 0;
}
