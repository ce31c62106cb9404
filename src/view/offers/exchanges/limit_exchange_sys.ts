/*
 * Shows the exchange offers of an activity and builds the whole list again on each message it
 * follows. An offer joins a rule with the entry of awdStatus at the same place, so both must come
 * in the same order. Offers that are used up go to the end.
 */
import { ACTIVITY } from '../../../../content/names';
import { limitedExchange as rules } from '../../../../content/rules/activities/limited_exchange';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { countdown } from '../../../kit/controls/countdown';
import { ruleOf, rulesOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import type { ExchangeOffer, limit_exchange_unit } from './limit_exchange_unit';

const HINT = 1001351;

/** What coupons bring while the activity runs. */
export class limit_exchange_sys extends view_base {
  time!: countdown;
  svOffers!: ScrollView<limit_exchange_unit>;
  lbHint!: Label;

  override initWidget(): void {
    this.lbHint.string = i18n(HINT);
    this.followState(() => this.showOffers(), 'MsgCollectItemInfoRsp', 'UpdateCollectItem', 'UpdateActData');
    this.showOffers();
  }

  private showOffers(): void {
    // Read again each time, so a changed end of the activity reaches the countdown too.
    const active = kivra.DataMgr.getDataInst('Active');
    this.time.countTo(active.getActivityOpenTimeEnded(ACTIVITY.limitedExchange));
    const { id: itemId = 0 } = ruleOf(ACTIVITY.limitedExchange, rules.paidIn);
    const { awdStatus = [] } = kivra.NewStore.getData('CollectInfo');
    const offers = rulesOf(ACTIVITY.limitedExchange, rules.offer).flatMap((actReward, place): ExchangeOffer[] => {
      const actInfo = awdStatus[place];
      // A rule without a status is dropped, so the list is empty until CollectInfo has come.
      return actInfo ? [{ actInfo, actReward, itemId }] : [];
    });
    this.svOffers.showItem(usedUpLast(offers));
  }
}

/** Else they stay in their order. */
export const usedUpLast = (offers: readonly ExchangeOffer[]): ExchangeOffer[] =>
  offers.toSorted((one, other) => Number(!leftOf(one)) - Number(!leftOf(other)));

/**
 * With a limit of 5 and a count of 5 this is 0, the one value that usedUpLast moves back.
 */
const leftOf = ({ actInfo: { limit, count } }: ExchangeOffer) => limit - count;

register(limit_exchange_sys);
