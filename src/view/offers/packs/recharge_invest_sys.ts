/*
 * Sells the fund once and lets its harvests be claimed one by one. The page is drawn at once from
 * what the store holds, then asks for the present state and is drawn again when the answer
 * arrives. `show` also leaves the pay id that `didClickBuy` uses.
 */
import { ACTIVITY } from '../../../../content/names';
import { fund } from '../../../../content/rules/activities/fund';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { WAITING } from '../../../global/rewards';
import { i18n } from '../../../helpers/i18n';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import type { price_button } from '../../../kit/offers/price_button';
import { lang } from '../../../tables/lang_cn';
import { offer_view } from '../offer_view';
import type { recharge_invest_unit } from './recharge_invest_unit';

const TEXTS = { tier: 1001375, hint: 1001376, buy: 1001377 };

/** Bought once, it brings something on many days. */
export class recharge_invest_sys extends offer_view {
  override ActId = ACTIVITY.fund;
  svTiers!: ScrollView<recharge_invest_unit>;
  lbHint!: Label;
  price!: price_button;
  ndBought!: Node;
  private payId = 0;

  override initWidget(): void {
    this.lbHint.string = i18n(TEXTS.hint);
    // Followed before the request goes out, so that its answer redraws the page.
    this.followState(() => this.show(), 'MsgTotalRechargeInfoRsp', 'UpdateActData');
    this.show();
    kivra.Net.request(Proto_MAP.Activity.MsgTotalRechargeInfoReq);
  }

  private show(): void {
    const { status, awdStatus = [] } = kivra.NewStore.getData('InvestData');
    const tiers = this.rulesOf(fund.harvest).map(({ key, reward = [] }) => {
      const topStr = i18n(TEXTS.tier, key);
      // Keys count from 1 and `awdStatus` from 0: with [2, 1, 0], key 2 finds 1, while key 4 finds
      // nothing and is waiting.
      return { topStr, reward, status: awdStatus[key - 1] ?? WAITING, getBack: () => this.claim(key) };
    });
    this.svTiers.showItem(tiers);
    this.payId = this.ruleOf(fund.seed).recharge ?? 0;
    // A price that cannot be found is shown as 0.
    this.price.setMoneyText(i18n(TEXTS.buy, lang.MoneySign + (getPriceAtPayId(this.payId) || 0)));
    this.price.node.active = !status;
    this.ndBought.active = !!status;
  }

  didClickBuy(): void {
    this.inTime(() => kivra.SdkMgr.requestRecharge(this.payId));
  }

  /**
   * `index` is the key of the tier, counted from 1, not its place in `awdStatus`.
   */
  private claim(index: number): void {
    this.inTime(() => kivra.Net.request(Proto_MAP.Activity.MsgTotalRechargeRewardReq, { index }));
  }
}

register(recharge_invest_sys);
