/*
 * Shows two offers of one activity: a reward exchanged for tokens from the bag, and a pack bought
 * with money. One redraw covers both, built from the activity's rules and the state kept under
 * overExchange, and it runs at the start, after two kinds of state message and when the bag
 * changes. The click handlers change nothing on the screen themselves: they tell what is short,
 * send a request or start a payment, and the new status is drawn when it arrives.
 */
import { ACTIVITY, ITEM } from '../../../../content/names';
import { overlordExchange as rules } from '../../../../content/rules/activities/overlord_exchange';
import { forever, type Label, type Node, register, scaleTo, sequence } from '../../../engine';
import { READY, TAKEN, WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { costText } from '../../../helpers/texts/numbers';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { thingText } from '../../../helpers/things/rewards';
import { isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import type { price_button } from '../../../kit/offers/price_button';
import { ENOUGH_ON_DARK, SHORT_ON_DARK } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import type { item_row } from '../../../kit/things/item_row';
import { ruleOf } from '../../../mgrs/data/active/rules';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

const { overlordExchange: actId } = ACTIVITY;
const TEXTS = { short: 1001001, left: 1002444 };
/** Of the fire. */
const BREATH = { scale: 1.04, seconds: 0.6 };

/** Tokens of overlords for a reward, and a pack for yuan. */
export class overlord_exchange_sys extends view_base {
  time!: countdown;
  /** Burns when there are tokens enough. */
  ndFire!: Node;
  prize!: item_cell;
  lbPrize!: Label;
  lbTokens!: Label;
  btnGet!: Node;
  ndGot!: Node;
  lbLeft!: Label;
  pack!: item_row;
  lbPackLeft!: Label;
  price!: price_button;
  btnMoneyGet!: Node;
  ndMoneyGot!: Node;

  override initWidget(): void {
    // Only the height changes, from 1 to 1.04 and back, so one breath takes 1.2 seconds. The
    // action is started once here; showExchange merely switches the node on and off.
    this.ndFire.runAction(forever(sequence(scaleTo(BREATH.seconds, 1, BREATH.scale), scaleTo(BREATH.seconds, 1, 1))));
    this.followState(() => this.show(), 'MsgExchangeUpdate', 'UpdateActData');
    this.followBag(() => this.show());
    this.show();
  }

  private get states() {
    return kivra.NewStore.getData('overExchange');
  }

  private get tokens(): number {
    return kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.overlordToken);
  }

  /**
   * A missing price counts as infinite, so without a rule no amount of tokens is enough. Were the
   * price 20, then 19 tokens would fail and 20 would pass.
   */
  private get hasEnough(): boolean {
    const { price = Number.POSITIVE_INFINITY } = ruleOf(actId, rules.exchange);
    return this.tokens >= price;
  }

  private show(): void {
    this.time.countToEndOf(actId);
    this.showExchange();
    this.showPack();
  }

  private showExchange(): void {
    const { price, limit = 0, reward: [prize] = [] } = ruleOf(actId, rules.exchange);
    if (!price) return;
    // Before any state has come the list may be missing or empty; the offer is then drawn as
    // waiting and with nothing used.
    const { status = WAITING, count = 0 } = this.states.excStatus?.[0] ?? {};
    this.prize.setItem(prize);
    this.lbPrize.string = prize ? thingText(prize) : '';
    this.lbTokens.string = costText(price, this.tokens);
    this.lbTokens.node.color = this.hasEnough ? ENOUGH_ON_DARK : SHORT_ON_DARK;
    this.ndFire.active = this.hasEnough;
    // The button stays even when tokens are short, because a click on it then tells what is
    // lacking.
    this.btnGet.active = status !== TAKEN;
    this.ndGot.active = status === TAKEN;
    // With a limit of 3 and a count of 1, the label says 2.
    this.lbLeft.string = i18n(TEXTS.left, limit - count);
  }

  private showPack(): void {
    const { recharge, limit = 0, reward = [] } = ruleOf(actId, rules.pack);
    if (!recharge) return;
    const { status = WAITING, count = 0 } = this.states.buyStatus?.[0] ?? {};
    this.pack.setItems(reward);
    this.price.setMoney(getPriceAtPayId(recharge));
    // Exactly one of these three nodes is on: the price while waiting, the claim button when
    // ready, and the mark for any other status.
    this.price.node.active = status === WAITING;
    this.btnMoneyGet.active = status === READY;
    this.ndMoneyGot.active = status !== WAITING && status !== READY;
    this.lbPackLeft.string = i18n(TEXTS.left, limit - count);
  }

  /**
   * The tokens are checked before the end of the activity, so a player who is short gets the
   * message even after it has ended.
   */
  didClickGet(): void {
    if (!this.hasEnough) tell(TEXTS.short, Config('item')?.[ITEM.overlordToken]?.name ?? '');
    else if (!isEndAct(actId)) kivra.Net.request(Proto_MAP.Activity.MsgExchangeReq);
  }

  didClickBuy(): void {
    const { recharge } = ruleOf(actId, rules.pack);
    if (!isEndAct(actId) && recharge) kivra.SdkMgr.requestRecharge(recharge);
  }

  didClickMoneyGet(): void {
    if (!isEndAct(actId)) kivra.Net.request(Proto_MAP.Activity.MsgBuyExchangeReq);
  }
}

register(overlord_exchange_sys);
