/*
 * Runs the page for draws: it writes the texts, works out what one and ten draws cost now, and
 * sends the request. Everything is painted once on load, then again when a reply comes or the bag
 * changes. `_isFree`, `_itemNum` and `_needTen` are set while painting and read by the buttons, so
 * a press asks the price that the page shows. Gold is checked before the request, and the reply
 * brings the window with the prizes.
 */
import type { Common } from '../../../../content/made/messages';
import { CURRENCY, HERO, VIEW } from '../../../../content/names';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setTxtOutLine } from '../../../helpers/texts/markup';
import { getDrawCostById, hasAll } from '../../../helpers/things/prices';
import { thingText } from '../../../helpers/things/rewards';
import { getCountDownByTimeStamp } from '../../../helpers/time';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { countdown } from '../../../kit/controls/countdown';
import type { sure_count } from '../../../kit/draws/sure_count';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { hero_stand } from './hero_stand';

/**
 * Rows of the table `draw`, used for costs and points, and also the `id` that the request carries.
 */
const [ONCE, TEN_TIMES] = [1, 2];
/** Heroes of a large draw, and draws after which a good one is sure. */
const TEN = 10;
/** Who waits in the landscape. */
const FAMOUS = [HERO.zhouYu, HERO.caoCao, HERO.guanYu];
/**
 * Rows of `i18n`.
 */
const TEXT = {
  heading: 1001087,
  hope: 1001088,
  sure: 1001092,
  points: 1001089,
  owned: 1001093,
  countdown: 1001090,
  now: 1001096,
  orders: 1002168,
  tooPoor: 1001074,
};
/**
 * Goes to `city_rate_sys` as its data.
 */
const RATE = { topId: 1001095, desId: 1001094 };

const roleData = () => kivra.NewStore.getData('roleInfo').roleData;

/** Heroes are recruited one by one, now and then for nothing, or ten at once. */
export class city_card_sys extends view_base {
  rtTopTen!: RichText;
  rtTopRed!: RichText;
  /** Who can come; draws of troops show nobody. */
  famous: hero_stand[] | undefined;
  txtPreScore!: Label;
  // the next sure hero
  counted!: sure_count;
  rtLeftCount!: RichText;
  rtMustOra!: RichText;
  // one
  ndFree!: Node;
  /**
   * Shown while the free draw is still to come, so never together with `ndFree`.
   */
  ndActTime!: Node;
  freeTime!: countdown;
  /**
   * The gold price of one draw; hidden when the draw is free or an order can pay.
   */
  ndLeftDia!: Node;
  leftPrice!: price_tag;
  txtLeftBook!: Label;
  rtLeftScore!: RichText;
  // ten
  rightPrice!: price_tag;
  txtRightBook!: Label;
  rtRightScore!: RichText;

  /** Its first row names the item that pays for a draw. */
  _cfgsData: 'draw' | 'treasure' = 'draw';
  /**
   * Full prices in gold, read once from the table; orders and free draws don't change them.
   */
  _oneConsume = 0;
  _tenConsume = 0;
  /** What ten cost now. */
  _needTen = 0;
  /**
   * Orders in the bag, not capped at ten.
   */
  _itemNum = 0;
  _isFree = false;
  /**
   * Stays undefined until the first count is shown, which tells a fresh page from a count of zero.
   */
  private points: number | undefined;

  /**
   * The order matters. `_initView` reads the full prices and shows them, then `_updateDrawInfo`
   * takes off what orders pay for. The other way round, the full price of ten would stay on the
   * page even with orders in the bag.
   */
  override onLoad(): void {
    super.onLoad();
    this._initView();
    this._updateDrawInfo();
    this._updateLeftScore();
    this._initEvent();
  }

  _initView(): void {
    const pointsOf = (id: number) => Config('draw')?.[id]?.point ?? 0;
    this.rtTopTen.string = setTxtOutLine(i18n(TEXT.heading));
    this.rtTopRed.string = setTxtOutLine(i18n(TEXT.hope));
    this.rtMustOra.string = i18n(TEXT.sure);
    this.rtLeftScore.string = i18n(TEXT.points, 1, pointsOf(ONCE));
    this.rtRightScore.string = i18n(TEXT.points, TEN, pointsOf(TEN_TIMES));
    this._oneConsume = getDrawCostById(ONCE)[0]?.count ?? 0;
    this._tenConsume = getDrawCostById(TEN_TIMES)[0]?.count ?? 0;
    this._setRightNum();
    for (const [place, hero] of (this.famous ?? []).entries()) hero.setThing(FAMOUS[place]);
  }

  _initEvent(): void {
    this.addStateLister(reply => this._updateDrawInfo(reply), 'MsgDrawCardRsp');
    this.followBag(() => this._updateLeftScore());
    this.followBag(() => this._updataItemNum());
  }

  // ---- what it shows

  /** After a draw with its reply, whose heroes are celebrated. */
  _updateDrawInfo(reply?: { list?: Common.Reward[] }): void {
    // On load there is no reply, so no window opens. A reply without a list still opens it, with
    // no heroes.
    if (reply) kivra.ViewMgr.showUI('common_gettank_sys', null, 0, { list: reply.list ?? [] });
    const { drawCD = 0, lowTimes = 0 } = kivra.NewStore.getData('DrawCardInfo');
    this.showState(drawCD, lowTimes);
    // With `lowTimes` at 3 the label counts 7 more draws; at 10 nothing is left and it says that
    // this draw is the sure one.
    const left = TEN - lowTimes;
    this.rtLeftCount.string = left ? i18n(TEXT.countdown, left) : i18n(TEXT.now);
  }

  /** When a draw is free again, and how many count towards the next sure prize. */
  protected showState(drawCD: number, lowTimes: number): void {
    globalThis.FreeDraw = false;
    // No time left until `drawCD` means that the draw is free.
    this._setFree(!getCountDownByTimeStamp(drawCD));
    // The callback turns the page to free when the time runs out, without a new message.
    if (!this._isFree) this.freeTime.countTo(drawCD, () => this._setFree(true));
    this.counted.setCount(lowTimes, TEN, `${lowTimes}/${TEN}`);
  }

  _setFree(free: boolean): void {
    this._isFree = free;
    this.ndFree.active = free;
    this.ndActTime.active = !free;
    // The order text and the gold price of one draw depend on `_isFree`, so they are painted again
    // here.
    this._updataItemNum();
  }

  /** Every order pays for one hero. */
  _updataItemNum(): void {
    const id = Config(this._cfgsData)?.[ONCE]?.superitem ?? 0;
    this._itemNum = kivra.DataMgr.getDataInst('Bag').getItemCount(id);
    // A large draw takes ten orders at most; with 12 in the bag, ten are counted and the text for
    // one draw still tells 12.
    const used = Math.min(this._itemNum, TEN);
    this.txtLeftBook.string =
      used && !this._isFree ? thingText({ id, count: 1 }) + i18n(TEXT.orders, this._itemNum) : '';
    this.txtRightBook.string = used ? thingText({ id, count: used }) : '';
    // Gold is the last resort for one draw, after the free draw and the orders.
    this.ndLeftDia.active = !used && !this._isFree;
    // Each order takes a tenth off the price. At 1000 for ten, 3 orders leave 1000 - 100 * 3 =
    // 700, and ten or more leave 0.
    this._setRightNum(this._tenConsume - (this._tenConsume / TEN) * used);
  }

  /**
   * Without an argument it shows the full price, as `_initView` needs before the orders are
   * counted.
   */
  _setRightNum(price = this._tenConsume): void {
    this._needTen = price;
    this.leftPrice.setPrice({ id: CURRENCY.gold, count: this._oneConsume });
    this.rightPrice.setPrice({ id: CURRENCY.gold, count: price });
    this.rightPrice.node.active = price > 0;
  }

  _updateLeftScore(): void {
    const drawcoin = roleData()?.drawcoin ?? 0;
    // Reports only a rise from a known zero. The first call after loading finds `points`
    // undefined, so a player who already has points isn't reported.
    if (this.points === 0 && drawcoin) kivra.SdkMgr.reportFirGetFinish();
    this.points = drawcoin;
    this.txtPreScore.string = i18n(TEXT.owned, drawcoin);
  }

  // ---- buttons

  didClickDrawOne(): void {
    // A free draw or a single order brings the price to 0, so the check for gold asks for nothing.
    this.draw(ONCE, this._isFree || this._itemNum ? 0 : this._oneConsume);
  }

  didClickDrawTen(): void {
    this.draw(TEN_TIMES, this._needTen);
  }

  /**
   * The press is reported even if the gold doesn't suffice; then only a message is shown and no
   * request goes out.
   */
  protected draw(id: number, price: number): void {
    kivra.SdkMgr.reportClickGetCard();
    if (!hasAll({ id: CURRENCY.gold, count: price })) tell(TEXT.tooPoor);
    else this.requestDraw(id);
  }

  protected requestDraw(id: number): void {
    kivra.Net.request(Proto_MAP.Activity.MsgDrawCardReq, { id });
  }

  didClickPreLook(): void {
    openDesignatedUI(VIEW.heroPool);
  }

  didClickExc(): void {
    openDesignatedUI(VIEW.heroExchange);
  }

  didClickRate(): void {
    kivra.ViewMgr.showUI('city_rate_sys', null, 0, RATE);
  }
}

register(city_card_sys);
