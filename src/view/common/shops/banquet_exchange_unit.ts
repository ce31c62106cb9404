/*
 * Shows an offer that is paid for with something from the bag, and passes the wish to buy on to
 * choose. initData stores the entry and the offer first, because the getters and the three show
 * methods read them. A change in the bag redraws the price alone; limit and lock wait for the next
 * initData.
 */
import { countText } from '../../../../content/rules/terms';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { ENOUGH, SHORT } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import type { ExchangeEntry } from './exchangeshop_base_sys';
import { OfferRow } from './offer_row';
import { leftOf, limitOf } from './offers';

const TEXT = {
  today: 1002356,
  left: 1002625,
  locked: 1002828,
  lockedByDraws: 1002560,
  tooPoor: 1001347,
  usedUp: 1001205,
  over: 1001358,
};

/** Something to be had for something else. */
export class banquet_exchange_unit extends OfferRow {
  price!: item_cell;
  txtPrice!: Label;
  goods!: item_row;
  txtLimitCount!: Label;
  ndBuy!: Node;
  ndHaveExc!: Node;
  ndLock: Node | undefined;
  txtLock!: Label;
  private entry!: ExchangeEntry;

  override onLoad(): void {
    super.onLoad();
    this.followBag(() => this.showPrice());
  }

  initData(_index: number, entry: ExchangeEntry): void {
    const { mallCfg, reward, width } = entry;
    this.entry = entry;
    this.offer = mallCfg;
    if (width) this.node.width = width;
    this.price.setItem({ id: mallCfg.costtype ?? 0 });
    this.goods.setItems(reward);
    this.showPrice();
    this.showLimit();
    this.showLock();
  }

  private get owned(): number {
    return kivra.DataMgr.getDataInst('Bag').getItemCount(this.offer.costtype ?? 0);
  }

  private get left(): number {
    return leftOf(this.offer, this.entry.buyCount);
  }

  /**
   * Owning exactly the cost counts as enough. An entry with showItemNum gets the plain number
   * instead of what countText makes of it.
   */
  private showPrice(): void {
    const { cost = 0 } = this.offer;
    this.txtPrice.string = this.entry.showItemNum ? String(cost) : countText(cost);
    this.txtPrice.node.color = this.owned >= cost ? ENOUGH : SHORT;
  }

  /**
   * `countlimit` decides the numbers, what is left or else bought and limit, while `daylimit`
   * decides the wording.
   */
  private showLimit(): void {
    const { offer, left, entry } = this;
    const numbers = offer.countlimit ? [left] : [entry.buyCount, limitOf(offer)];
    this.txtLimitCount.string = i18n(offer.daylimit ? TEXT.today : TEXT.left, ...numbers);
    this.txtLimitCount.node.active = this.ndBuy.active = left > 0;
    this.ndHaveExc.active = !left;
  }

  /**
   * Locked while nowTimes is below the count of the first condition: 4 of 5 is locked, 5 is open,
   * and an entry without nowTimes is never locked. With drawWorth the count is told in draws, so
   * 100 at 10 each reads as 10.
   */
  private showLock(): void {
    const [condition] = getItemDataAtStr(this.offer.conditions, false);
    const { nowTimes, drawWorth } = this.entry;
    if (!this.ndLock) return;
    this.ndLock.active = !!condition && nowTimes !== undefined && nowTimes < condition.count;
    if (!condition) return;
    const { count } = condition;
    this.txtLock.string = drawWorth ? i18n(TEXT.lockedByDraws, count / drawWorth) : i18n(TEXT.locked, count);
  }

  /**
   * The first refusal that fits is told: too poor, then used up, then over. Otherwise the most
   * that can be had goes to choose: owning 25 at a cost of 10 with 5 left gives 2. A cost of 0
   * skips the division and offers all that is left. The reward needs at least one item.
   */
  didClickExChange(): void {
    const { owned, left, offer, entry } = this;
    const { cost = 0 } = offer;
    const isOver = !!entry.actId && !kivra.DataMgr.getDataInst('Active').isActivityOpen(entry.actId);
    const refusal = owned < cost ? TEXT.tooPoor : !left ? TEXT.usedUp : isOver ? TEXT.over : undefined;
    if (refusal) tell(refusal);
    else this.choose(entry.reward[0].id, cost ? Math.min(left, Math.floor(owned / cost)) : left);
  }
}

register(banquet_exchange_unit);
