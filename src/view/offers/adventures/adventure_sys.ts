/*
 * Shows the running adventure offers, one per tab, and lets the player buy or claim the chosen
 * one. Each update message rebuilds the list; choosing a tab then fills the panel from that offer.
 * The chosen number and the paying flag are shared by the price display and both click handlers.
 */
import { type Label, type Node, register } from '../../../engine';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { countdown } from '../../../kit/controls/countdown';
import type { price_button } from '../../../kit/offers/price_button';
import type { item_row } from '../../../kit/things/item_row';
import type { AdventureOffer } from '../../../mgrs/data/active/offer_pages';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';

const ON_SALE = 0;
/** A payment that nobody hears of again does not block the button for ever. */
const PATIENCE = 0.5;

/** Offers for a short time, one for each tab. */
export class adventure_sys extends view_base {
  tabs!: common_button_unit;
  rewards!: item_row;
  lbValue!: Label;
  lbLimit!: Label;
  ndTime!: Node;
  time!: countdown;
  price!: price_button;
  ndClaim!: Node;
  private offers: AdventureOffer[] = [];
  /**
   * Counts from 1, as the tabs do, so the offer is at chosen - 1.
   */
  private chosen = 1;
  private isPaying = false;

  override initWidget(): void {
    this.addStateLister(() => this.build(), 'MsgAdventrueUpdate');
    this.build();
  }

  private build(): void {
    const { list, buttonList, redPoint } = kivra.DataMgr.getDataInst('Active').getAdventureData();
    // With no offers left there is nothing to choose, so the window closes before the tabs are
    // touched.
    if (!list.length) {
      this.close();
      return;
    }
    this.offers = list;
    // The list may have shrunk: with tab 3 chosen and two offers left, the first is selected.
    const select = this.chosen <= list.length ? this.chosen : 1;
    this.tabs.setData({ list: buttonList, redPoint, select, click: number => this.choose(number) });
    this.scheduleOnce(() => this.setPaying(false), PATIENCE);
  }

  private choose(number: number): void {
    // Must be set before setPaying below, which reads the price of the chosen offer.
    this.chosen = number;
    const { data, cfg, reward } = this.offers[number - 1];
    this.rewards.setItems(getItemDataAtStr(reward));
    this.lbValue.string = `${cfg?.multiple ?? 1}倍`;
    this.lbLimit.string = `${data.count}/${data.limitBuy}`;
    const isOnSale = data.status === ON_SALE;
    // An offer is either for sale, with time and price, or to be claimed.
    this.ndTime.active = this.price.node.active = isOnSale;
    this.ndClaim.active = !isOnSale;
    this.setPaying(false);
    // the server knows what is left then
    if (isOnSale) this.time.countTo(data.expire, () => kivra.Net.request(Proto_MAP.Activity.MsgAdventrueInfoReq));
  }

  private setPaying(isPaying: boolean): void {
    this.isPaying = isPaying;
    const { buttonTxt = '' } = this.offers[this.chosen - 1] ?? {};
    if (isPaying) this.price.setSoldOut(`¥${buttonTxt}`);
    else this.price.setMoney(buttonTxt);
  }

  didClickBuy(): void {
    // Further clicks are dropped while a payment is under way, so one purchase is not requested
    // twice.
    if (this.isPaying) return;
    this.setPaying(true);
    kivra.SdkMgr.requestRecharge({ payId: this.offers[this.chosen - 1].buyId });
  }

  didClickClaim(): void {
    kivra.Net.request(Proto_MAP.Activity.MsgAdvTaskRwdReq, { key: this.offers[this.chosen - 1].data.key });
  }
}

register(adventure_sys);
