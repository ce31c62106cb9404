/*
 * Shows an offer and passes a click on to it. `initData` works out whether any are left and how
 * much is saved, sets the parts by that, and keeps the offer, so that `didClickBuy` judges by the
 * same figures. The row does not change the count itself; the page hands in new rows for that.
 */
import { CURRENCY } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { price_button } from '../../../kit/offers/price_button';
import { PALE } from '../../../kit/offers/reward_row';
import type { CellItem } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';

interface RushOffer {
  items: readonly CellItem[];
  /** It is on sale from that day on. */
  day: number;
  /** Why it is not on sale. */
  closed?: string;
  /** In gold. */
  full: number;
  price: number;
  /**
   * Bought so far, out of `limit`.
   */
  count: number;
  limit: number;
  buy(): void;
}

const TEXTS = { full: 1002253, price: 1002254, limit: 1002255, cheaper: 1002279 };

/** An offer of a rush. */
export class rush_limited_unit extends BaseComponent {
  spFrame!: Sprite;
  /** What turns pale once it is sold out. */
  ndGoods!: Node;
  lbDay!: Label;
  items!: item_row;
  lbFull!: Label;
  lbPrice!: Label;
  price!: price_button;
  ndCheaper!: Node;
  lbCheaper!: Label;
  lbLimit!: Label;
  private offer!: RushOffer;

  initData(_index: number, offer: RushOffer): void {
    const { items, day, closed, full, price, count, limit } = offer;
    const isLeft = count < limit;
    // Tenths saved, rounded up: a price of 300 instead of 1000 gives 10 - 3 = 7, and 250 gives 10
    // - 2 = 8. At the full price it is 0, and the seal is hidden.
    const tenths = 10 - Math.floor((price / full) * 10);
    this.offer = offer;
    this.spFrame.spriteFrame = frameByName(isLeft ? 'row' : 'row-off');
    this.ndGoods.opacity = isLeft ? OPAQUE : PALE;
    this.lbDay.string = String(day);
    this.items.setItems(items);
    this.lbFull.string = i18n(TEXTS.full, full);
    this.lbPrice.string = i18n(TEXTS.price, price);
    this.lbCheaper.string = i18n(TEXTS.cheaper, tenths);
    this.ndCheaper.active = isLeft && tenths > 0;
    this.lbLimit.string = i18n(TEXTS.limit, count, limit);
    // Sold out comes before closed, so an offer bought up to its limit does not show a day or the
    // end of the rush as its reason.
    if (!isLeft) this.price.setSoldOut();
    else if (closed) this.price.setSoldOut(closed);
    else this.price.setPrice({ id: CURRENCY.gold, count: price });
  }

  didClickBuy(): void {
    // Stops a click under the same two conditions that keep the price off the button. `buy` is
    // called apart from its offer, so it must not rely on `this`; the page passes an arrow
    // function.
    const { closed, count, limit, buy } = this.offer;
    if (!closed && count < limit) buy();
  }
}

register(rush_limited_unit);
