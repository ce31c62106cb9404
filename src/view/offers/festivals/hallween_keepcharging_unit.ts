/*
 * Takes a pack from choice to payment. A tap on choosing opens the popup; its CHOSEN message comes
 * back here, fills the places, tells the server the options and swaps the choose button for the
 * buy button. Buying then starts the payment by its recharge id. Both taps first pass canBuy,
 * which looks at the end and the limit at that moment.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getServTime } from '../../../helpers/time';
import type { price_button } from '../../../kit/offers/price_button';
import type { row_grid } from '../../../kit/row_grid';
import type { item_cell } from '../../../kit/things/item_cell';
import { DONE_WITH, FADED } from './festival_row';
import type { Choice, hallween_keepcharging3_unit } from './hallween_keepcharging3_unit';
import { CHOSEN, type Chosen, type ChosenPack } from './packs';

const TEXTS = { limit: 1002614, price: 1002612, over: 1001358, soldOut: 1002236 };
/** Places for what is chosen. */
const SLOTS = [1, 2, 3];
/** Seconds in which a second tap pays for nothing more. */
const PAUSE = 0.5;

/** A pack for yuan: first the player chooses, then pays. */
export class hallween_keepcharging_unit extends BaseComponent {
  spFrame!: Sprite;
  /** What turns pale once it is sold out. */
  ndGoods!: Node;
  lbLimit!: Label;
  lbPrice!: Label;
  fixed!: item_cell;
  choices!: row_grid<hallween_keepcharging3_unit>;
  ndChoose!: Node;
  ndBuy!: price_button;
  ndSold!: Node;
  private place = 0;
  private pack!: ChosenPack;
  private pause = 0;

  override onLoad(): void {
    // The popup knows no row, so it raises a message that reaches every loaded row; choose picks
    // out its own by pos.
    this.addStateLister(message => this.choose(message as Chosen), CHOSEN);
  }

  initData(place: number, pack: ChosenPack): void {
    this.place = place;
    this.pack = pack;
    const { limit, count, money, reward, showType } = pack;
    const isLeft = count < limit;
    if (showType) this.spFrame.spriteFrame = frameByName(`festival-row-${showType}`);
    this.spFrame.node.color = isLeft ? '#ffffff' : DONE_WITH;
    this.ndGoods.opacity = isLeft ? OPAQUE : FADED;
    this.lbLimit.string = `${i18n(TEXTS.limit, limit)}${count}/${limit}`;
    this.lbPrice.string = i18n(TEXTS.price, money || 0);
    this.fixed.setItem(reward);
    this.ndBuy.setMoney(money);
    this.ndSold.active = !isLeft;
    // Comes last, as it reads the place and pack stored above and sets both buttons.
    this.showChoices([]);
  }

  /** Without any it is still to be chosen. */
  private showChoices(options: readonly number[]): void {
    const { place: pos, pack } = this;
    const { chooseItem, count, limit, endTime } = pack;
    const isLeft = count < limit;
    this.choices.showItem(
      SLOTS.map((slot, at): Choice => {
        // Options count from 1, so [2, 1, 3] takes the second thing of slot 1. Without an option
        // the index is NaN, the item is undefined, and the place shows its plus.
        const item = chooseItem[slot]?.[options[at] - 1];
        return { ...item, pos, chooseItem, canClick: isLeft, endTime };
      }),
    );
    this.ndChoose.active = isLeft && !options.length;
    this.ndBuy.node.active = isLeft && !!options.length;
  }

  private choose({ pos, chooseItem: posList }: Chosen): void {
    // The place is 0 before initData, so without the test for a pack an unfilled row would answer
    // for the first one.
    if (pos !== this.place || !this.pack) return;
    this.showChoices(posList);
    // The server counts packs from 1: the row at place 0 asks for pos 1. The options count from 1
    // already.
    kivra.Net.request(Proto_MAP.Activity.MsgRecLimitBuyReq, { pos: pos + 1, posList });
  }

  /** Otherwise it tells why not. */
  private get canBuy(): boolean {
    const { endTime, count, limit } = this.pack;
    // The end is tested first, so a pack that is both over and sold out tells that it is over.
    // Reading this property can show a message, so read it once for a tap.
    const why = (getServTime() >= endTime && TEXTS.over) || (count >= limit && TEXTS.soldOut);
    if (why) tell(why);
    return !why;
  }

  didClickAdd(): void {
    const { place: pos, pack } = this;
    if (this.canBuy) kivra.ViewMgr.showUI('hallween_keepcharging_pop', null, 0, { pos, itemList: pack.chooseItem });
  }

  didClickBuy(): void {
    if (!this.canBuy || this.pause > 0) return;
    // Set before the payment is requested, so a second tap within half a second stops at the test
    // above.
    this.pause = PAUSE;
    kivra.SdkMgr.requestRecharge(this.pack.rechargeId);
  }

  override update(dt: number): void {
    super.update(dt);
    // Runs on below 0, which does no harm, as only a value above 0 holds back a tap.
    this.pause -= dt;
  }
}

register(hallween_keepcharging_unit);
