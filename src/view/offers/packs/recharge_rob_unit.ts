/*
 * Fills one row of the bargains and passes a click on to the offer's own callback. One comparison,
 * of the count bought with the limit, decides the frame, the paleness, and whether the button or
 * the stamp is shown. The unit itself neither checks the gold nor sends anything.
 */
import { CURRENCY } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { price_button } from '../../../kit/offers/price_button';
import { PALE } from '../../../kit/offers/reward_row';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

/**
 * The part of a row from `recharge_rob_sys` that is used here.
 */
interface Bargain {
  topStr: string;
  reward: readonly CellItem[];
  /** In gold. */
  price: number;
  buyCount: number;
  limitCount: number;
  sureBack(): void;
}

const LIMIT = 1001100;

/** An offer for a few hours. */
export class recharge_rob_unit extends BaseComponent {
  spFrame!: Sprite;
  /** What turns pale once it is sold out. */
  ndGoods!: Node;
  lbTitle!: Label;
  rewards!: item_row;
  lbLimit!: Label;
  price!: price_button;
  ndSold!: Node;
  private bargain!: Bargain;

  initData(_index: number, bargain: Bargain): void {
    const { topStr, reward, price, buyCount, limitCount } = bargain;
    // One bought of 2 leaves the offer open, and 2 of 2 close it. Both outcomes set every one of
    // the parts below, so a row that is filled again keeps nothing of its earlier state.
    const isLeft = buyCount < limitCount;
    this.bargain = bargain;
    this.spFrame.spriteFrame = frameByName(isLeft ? 'row' : 'row-off');
    this.ndGoods.opacity = isLeft ? OPAQUE : PALE;
    this.lbTitle.string = topStr;
    this.rewards.setItems(reward);
    this.lbLimit.string = `${i18n(LIMIT)}${buyCount}/${limitCount}`;
    this.price.setPrice({ id: CURRENCY.gold, count: price });
    this.price.node.active = isLeft;
    this.ndSold.active = !isLeft;
  }

  /**
   * Calls through the object, since `sureBack` belongs to the bargain that was shown last.
   */
  didClickBuy(): void {
    this.bargain.sureBack();
  }
}

register(recharge_rob_unit);
