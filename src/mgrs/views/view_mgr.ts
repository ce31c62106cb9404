import { countText } from '../../../content/rules/terms';
import type { Component, Node } from '../../engine';
import type { DataOf, ScriptOf } from '../../global/view_names';
import { setItemRichtext } from '../../helpers/texts/markup';
import { formatLongNumber } from '../../helpers/texts/numbers';
import { Config } from '../../tables/config';
import { lang } from '../../tables/lang_cn';
import { LoadingCircle } from './loading_circle';
import { type ChatPush, Marquee } from './marquee';
import { isInFront, nodesOnPath } from './node_path';
import { TipUnit } from './tip_unit';
import { Views } from './views';

type AlertOptions = Parameters<ScriptOf<'common_alert6_pop'>['ask']>[0];

export interface Gain {
  id: number;
  count: number;
}

const ITEM_TIP_SECONDS = 0.3;
/** Gets its notice's data, though it shows none of it. */
const RED_BAG: string = 'friend_redbag_anim';
const RED_BAG_Z = 996;
const REAL_NAME_Z = 999;
const LOADING = 'loading_login_sys';
const OVER_LOADING_Z = 1000;
export const ITEM_TIPS = 'common_itemTips_pop';

/** Opens and closes views, and tells the player things: tips, questions, notices. */
export class view_mgr extends Views {
  private readonly circle = new LoadingCircle(this);
  private readonly tips = new TipUnit('main_tips_unit', () => this.getInfoView(), 180);
  private readonly rewardTips = new TipUnit('main_reward_unit', () => this.getInfoView(), 500);
  protected marquee!: Marquee;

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
        const number = countText(formatLongNumber(count));
        this.showRewardTips(`${lang.TxtGet} ${setItemRichtext(id, null, number)}`);
      }, place * ITEM_TIP_SECONDS);
    });
  }

  showBuyMallSuccTips({ list = [] }: { list?: readonly Gain[] }): void {
    this.showGetItemTips(list);
  }

  // ---- dialogs

  /** Asks a question. It takes the place of one that is still open; of several at once the last one counts. */
  showAlert(options: AlertOptions): void {
    // the loading view would hide it in its usual place
    const isLoading = this.isUIShow(LOADING);
    this.showWith('common_alert6_pop', dialog => dialog.ask(options), isLoading ? OVER_LOADING_Z : 0, isLoading);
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

  showRealNamePop(data: object): void {
    this.showUI('login_real_name_pop', null, REAL_NAME_Z, data);
  }

  // ---- marquee

  showBroadcast(push: ChatPush): void {
    this.marquee.show(push);
  }

  cleanAllBroadcast(): void {
    this.marquee.clear();
  }

  /** Without a height the view in front says where the marquee runs. */
  setBroadcastPos(y = heightIn(this.topUI())): void {
    this.marquee.moveTo(y);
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
