/*
 * Sells the unlocking of the paid rewards and closes itself once the store says it is bought.
 * Rules give the price and the prizes, and they are drawn again when the activity data changes.
 * Buying only sends the payment request; the messages that follow decide when the popup goes.
 */
import { ACTIVITY } from '../../../../content/names';
import { nobility } from '../../../../content/rules/activities/nobility';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { isEndAct } from '../../../helpers/ways/gates';
import { drawEach } from '../../../kit/copies';
import type { price_button } from '../../../kit/offers/price_button';
import { ruleOf } from '../../../mgrs/data/active/rules';
import { view_base } from '../../view_base';
import { order_prize } from './order_prize';

const TEXTS = { intro: 1001267, buy: 1001268 };
/** Seconds between two prizes that appear one after the other. */
const GAP = 0.05;

/** Unlocks the second reward of every level. */
export class actGeneral_pop extends view_base {
  lbIntro!: Label;
  ndPrize!: Node;
  price!: price_button;
  /**
   * Set by show() and read by didClickBuy, so the payment asked for is the one whose price is on
   * the button.
   */
  private recharge = 0;

  override initWidget(): void {
    this.lbIntro.string = i18n(TEXTS.intro);
    this.addStateLister(() => this.show(), 'UpdateActData');
    this.show();
    // These messages also come for other changes of the order, such as claimed rewards, so the
    // flag is checked before closing.
    const closeOnceBought = () => {
      if (kivra.NewStore.getData('ActGenInfo').buy) this.close();
    };
    for (const message of ['MsgGeneralUpdate', 'GeneralUpdateByType', 'GeneralRwdUpdate'] as const) {
      this.addStateLister(closeOnceBought, message);
    }
  }

  private show(): void {
    const { recharge = 0, reward } = ruleOf(ACTIVITY.nobility, nobility.unlock);
    this.recharge = recharge;
    this.price.setMoney(`${getPriceAtPayId(recharge)} ${i18n(TEXTS.buy)}`);
    // Each prize waits longer than the one before it: the first 0 seconds, the third 0.1.
    drawEach(this.ndPrize, order_prize, getItemDataAtStr(reward), (prize, thing, place) =>
      prize.setPrize(thing, GAP * place),
    );
  }

  didClickBuy(): void {
    // The end is checked at the click, because the activity may run out while the popup is open.
    if (!isEndAct(ACTIVITY.nobility)) kivra.SdkMgr.requestRecharge(this.recharge);
  }
}

register(actGeneral_pop);
