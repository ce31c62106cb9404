/*
 * Fills the card of one gold pack from its entry and keeps that entry, so that a tap can run the
 * click it brought along. How a purchase proceeds is thus left to whoever made the entry.
 */
import { BaseComponent } from '../../../core/component/base_component';
import type { SpriteList } from '../../../core/pictures/sprite_list';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { price_button } from '../../../kit/offers/price_button';
import type { RechargeEntry } from '../../../mgrs/data/active/offer_pages';

const BONUS = 1001208;

/** A pack of gold, with what its first purchase brings on top. */
export class main_recharge_unit extends BaseComponent {
  /** One picture for each place in the list. */
  vexaSplit!: SpriteList;
  txtDiamond!: Label;
  price!: price_button;
  ndBonus!: Node;
  vexaBonus!: SpriteList;
  txtBonus!: Label;
  private entry!: RechargeEntry;

  initData(index: number, entry: RechargeEntry): void {
    const { price, diamond, diamondTimes, bindingTimes, limitCount = 0, buyCount, triple } = entry;
    this.entry = entry;
    // The picture follows the place in the list, not the pack, so another order of entries changes
    // the pictures.
    this.vexaSplit.index = index;
    this.txtDiamond.string = String(diamond);
    this.price.setMoney(price);
    // Shows while a bonus exists and purchases are left for it: a limit of 1 with 0 bought shows
    // the pennant, with 1 bought hides it.
    this.ndBonus.active = !!bindingTimes && limitCount > buyCount;
    // Index 1 is the triple pennant in the prefab's list of frames.
    this.vexaBonus.index = triple ? 1 : 0;
    this.txtBonus.string = i18n(BONUS, diamondTimes);
  }

  didClick(): void {
    this.entry.click();
  }
}

register(main_recharge_unit);
