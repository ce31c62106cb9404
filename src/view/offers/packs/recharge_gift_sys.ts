/*
 * Shows one casket of the mall and sells it for gold. `initData` keeps the kind, which
 * `initWidget` needs for the picture and title, so it has to come first. `show` picks the casket
 * and keeps it for `didClickBuy`; it also takes `ActId` from that row, on which the countdown and
 * the check before buying depend.
 */
import { ACTIVITY, CURRENCY } from '../../../../content/names';
import { CASKETS, SHOPS_ELSEWHERE } from '../../../../content/rules/shops';
import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { price_button } from '../../../kit/offers/price_button';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { mall_view } from './mall_view';

const TEXTS = { before: 1001363, price: 1001364 };
/**
 * Matched by place with `CASKETS`, so the two lists must keep the same order.
 */
const METALS = ['bronze', 'silver', 'gold', 'jade', 'qilin'];

/** The casket of the day, of one of five kinds. */
export class recharge_gift_sys extends mall_view {
  spScene!: Sprite;
  spChest!: Sprite;
  lbTitle!: Label;
  rewards!: item_row;
  lbBefore!: Label;
  lbPrice!: Label;
  lbLimit!: Label;
  ndBuy!: Node;
  price!: price_button;
  ndSold!: Node;
  private type = CASKETS[0];
  private casket: MallRow | undefined;

  override initData({ UINum = CASKETS[0] }: { UINum?: number } = {}): void {
    this.type = UINum;
  }

  override initWidget(): void {
    const metal = METALS[CASKETS.indexOf(this.type)];
    this.autoSetSprite(this.spScene, `art/scene/casket-${metal}`);
    this.spChest.spriteFrame = frameByName(`chest-large-ready-${metal}`);
    this.lbTitle.string = Config('buttonsort')?.[SHOPS_ELSEWHERE[this.type]]?.name ?? '';
    this.followState(() => this.show(), 'MsgBuyMallItemRsp', 'MsgMallBuyInfoRsp');
    this.show();
  }

  /** Without any on offer it is the first one there is. */
  private show(): void {
    const { offers } = this.offersOf(this.type);
    // Of several on offer the last one counts. If the table holds none of this kind either,
    // `casket` stays undefined.
    const casket = offers.at(-1) ?? Object.values(Config('mall') ?? {}).find(({ type }) => type === this.type);
    this.casket = casket;
    // The page keeps what it showed, and a click on the button does nothing, as no casket is held.
    if (!casket) return;
    const { cost = 0, originalcost = 0, countlimit = 0, itemModelId = 0, activity: [actId] = [] } = casket;
    const count = this.boughtOf(casket);
    // Has to be set before `showTime`, which counts to the end of this very activity.
    this.ActId = actId ?? ACTIVITY.bargains;
    this.showTime();
    this.rewards.setItems(getRewardItemData(itemModelId));
    this.lbBefore.string = i18n(TEXTS.before, originalcost);
    this.lbPrice.string = i18n(TEXTS.price, cost);
    this.lbLimit.string = `${count}/${countlimit}`;
    this.price.setPrice({ id: CURRENCY.gold, count: cost });
    // With a limit of 2, one bought leaves the button, and two bring the stamp. A row without a
    // limit counts as 0 and shows as sold.
    this.ndBuy.active = count < countlimit;
    this.ndSold.active = !this.ndBuy.active;
  }

  didClickBuy(): void {
    if (this.casket) this.buy(this.casket);
  }
}

register(recharge_gift_sys);
