/*
 * Shows one exchange offer and starts the exchange. initData keeps the offer, and left and owned
 * are worked out from it on each read, so they follow the bag and the offer without being stored.
 * A change in the bag redraws just the owned count. A click checks what stands in the way and then
 * opens a popup, whose sureClick sends the request.
 */
import type { Activity } from '../../../../content/made/messages';
import { ACTIVITY } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { costText } from '../../../helpers/texts/numbers';
import { PALE } from '../../../kit/offers/reward_row';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { CellItem, item_cell } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

export interface ExchangeOffer {
  /**
   * cond is the price of one exchange, limit and count say how many are allowed and done, and key
   * goes into the request.
   */
  actInfo: Activity.Collect;
  /** The rule that says what it brings. */
  actReward: { reward?: readonly CellItem[] };
  /** What is paid with. */
  itemId: number;
  /** Another activity, and its request. */
  actId?: number;
  reqProto?: 'MsgCollectItemRwdReq' | 'MsgGetExcRwdReq';
}

const TEXTS = { left: 1001100, over: 1001358, short: 1001347, usedUp: 1001205 };
/** So many rewards stand there in full size. */
const ROOM = 3;
const SMALLER = 0.74;

/** Some tokens for some things, so many times. */
export class limit_exchange_unit extends BaseComponent {
  spFrame!: Sprite;
  /** What turns pale once it is used up. */
  ndGoods!: Node;
  token!: item_cell;
  lbOwned!: Label;
  rewards!: item_row;
  ndExchange!: Node;
  lbLeft!: Label;
  ndUsedUp!: Node;
  private offer: ExchangeOffer | undefined;

  override onLoad(): void {
    this.followBag(() => this.showOwned());
  }

  initData(_index: number, offer: ExchangeOffer): void {
    // Has to come first: left and showOwned read it.
    this.offer = offer;
    const { left } = this;
    const { reward = [] } = offer.actReward;
    this.spFrame.spriteFrame = frameByName(left ? 'row' : 'row-off');
    this.ndGoods.opacity = left ? OPAQUE : PALE;
    this.token.setItem({ id: offer.itemId });
    this.rewards.setItems(reward);
    // Set either way, since a row that gets another offer would otherwise stay small. Three
    // rewards keep full size, four are scaled to 0.74.
    this.rewards.node.scale = reward.length > ROOM ? SMALLER : 1;
    this.lbLeft.string = i18n(TEXTS.left) + left;
    this.ndExchange.active = left > 0;
    this.ndUsedUp.active = !left;
    this.showOwned();
  }

  private get left(): number {
    const { limit = 0, count = 0 } = this.offer?.actInfo ?? {};
    // Never below 0, so !left and left > 0 are exact opposites in initData.
    return Math.max(0, limit - count);
  }

  private get owned(): number {
    return kivra.DataMgr.getDataInst('Bag').getItemCount(this.offer?.itemId ?? 0);
  }

  private showOwned(): void {
    // The bag may change before the row has an offer.
    if (!this.offer) return;
    const { cond } = this.offer.actInfo;
    this.lbOwned.string = costText(cond, this.owned);
    this.lbOwned.node.color = this.owned >= cond ? ENOUGH : SHORT;
  }

  didClickExchange(): void {
    const { offer, left, owned } = this;
    if (!offer) return;
    const { actInfo, actReward, itemId, actId = ACTIVITY.limitedExchange } = offer;
    const { key, cond } = actInfo;
    // With 5 left, 7 owned and a price of 2, this is min(5, 3) = 3.
    const most = Math.min(left, Math.floor(owned / cond));
    // Only the first obstacle is told. Past all three checks most is at least 1, which fits the
    // popup's min of 1.
    if (!kivra.DataMgr.getDataInst('Active').isActivityShow(actId)) tell(TEXTS.over);
    else if (owned < cond) tell(TEXTS.short);
    else if (!left) tell(TEXTS.usedUp);
    else {
      const { reqProto = 'MsgCollectItemRwdReq' } = offer;
      const sureClick = (count: number) => kivra.Net.request(Proto_MAP.Activity[reqProto], { key, count });
      // The popup gets the first reward as the thing to buy, even if there are more.
      const buyData = { id: actReward.reward?.[0].id ?? 0, costId: itemId, baseCostNum: cond, limitMax: most, min: 1 };
      kivra.ViewMgr.showUI('shop_buy_pop', null, 0, { buyData: { ...buyData, sureClick } });
    }
  }
}

register(limit_exchange_unit);
