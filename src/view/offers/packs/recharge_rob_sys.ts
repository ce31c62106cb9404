/*
 * Lists what the mall offers for gold at the moment. Each row carries its own `sureBack`, which
 * leads to the shared `buy`, and the answer to a purchase draws the list again with the new count.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { mall_view } from './mall_view';
import type { recharge_rob_unit } from './recharge_rob_unit';

const DISCOUNT = 1001357;
/** Of its offers in `mall`. */
const TYPE = 13;

/** Bargains that change several times a day. */
export class recharge_rob_sys extends mall_view {
  svOffers!: ScrollView<recharge_rob_unit>;

  override initWidget(): void {
    this.followState(() => this.show(), 'MsgBuyMallItemRsp', 'MsgMallBuyInfoRsp');
    this.show();
  }

  private show(): void {
    const { offers, until } = this.offersOf(TYPE);
    // The rows and the countdown stay as they were.
    if (!offers.length) {
      console.log('没有刷出商品');
      return;
    }
    const { activity: [actId] = [] } = offers[0];
    // The activity of the first offer stands for the whole page, for its countdown as for the
    // check before buying.
    this.ActId = actId ?? 0;
    const end = this.active.getActivityOpenTimeEnded(this.ActId);
    // The earlier end wins: offers with 5 hours left in an activity with 2 show 2. An `until` of 0
    // means no time is known and must not win.
    this.time?.countTo(until ? Math.min(until, end) : end);
    const rows = offers.map(mallCfg => {
      const { cost = 0, countlimit = 0, itemModelId = 0, discountId: [tenths] = [] } = mallCfg;
      return {
        mallCfg,
        price: cost,
        limitCount: countlimit,
        buyCount: this.boughtOf(mallCfg),
        reward: getRewardItemData(itemModelId),
        topStr: i18n(DISCOUNT, tenths),
        sureBack: () => this.buy(mallCfg),
      };
    });
    this.svOffers.showItem(rows);
  }
}

register(recharge_rob_sys);
