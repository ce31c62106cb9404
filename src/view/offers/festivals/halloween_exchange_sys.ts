/*
 * Lists the offers of the festival's exchange by joining the player's counts from NewChange with
 * the activity's rules. The rows do the exchanging: each gets the activity and the name of the
 * request to send, and the reply brings a redraw here.
 */
import { ACTIVITY } from '../../../../content/names';
import { festival } from '../../../../content/rules/activities/festivals';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import type { countdown } from '../../../kit/controls/countdown';
import { rulesOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import { usedUpLast } from '../exchanges/limit_exchange_sys';
import type { ExchangeOffer, limit_exchange_unit } from '../exchanges/limit_exchange_unit';

const { festivalExchange: actId } = ACTIVITY;

/** What lanterns bring during a festival. */
export class halloween_exchange_sys extends view_base {
  time!: countdown;
  svOffers!: ScrollView<limit_exchange_unit>;

  override initWidget(): void {
    this.followState(() => this.showOffers(), 'MsgExchangeItemRsp', 'UpdateActData');
    this.showOffers();
  }

  private showOffers(): void {
    const active = kivra.DataMgr.getDataInst('Active');
    this.time.countTo(active.getActivityOpenTimeEnded(actId));
    const rules = rulesOf(actId, festival.exchange);
    const { list = [] } = kivra.NewStore.getData('NewChange');
    // The store decides which offers there are and in what order they are gathered; with no list
    // yet, nothing is shown.
    const offers = list.flatMap(({ key, count }): ExchangeOffer[] => {
      const actReward = rules.find(rule => rule.key === key);
      // A key without a rule has neither price nor reward, so it is left out.
      if (!actReward) return [];
      // Renames the rule's fields to those the row expects: a price of 10 and a limit of 2 become
      // cond 10 and limit 2, beside the player's count.
      const { id: itemId, price: cond, limit } = actReward;
      return [{ actInfo: { key, count, cond, limit }, actReward, itemId, actId, reqProto: 'MsgGetExcRwdReq' }];
    });
    this.svOffers.showItem(usedUpLast(offers));
  }
}

register(halloween_exchange_sys);
