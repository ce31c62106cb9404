import { ACTIVITY } from '../../../../content/names';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getPriceAtPayId } from '../../../helpers/things/prices';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { isEndAct } from '../../../helpers/ways/gates';
import { drawEach } from '../../../kit/copies';
import type { price_button } from '../../../kit/offers/price_button';
import { rulesOf } from '../../../mgrs/data/active/conditions';
import { view_base } from '../../view_base';
import { RULE } from './order_level';
import { order_prize } from './order_prize';

const TEXTS = { intro: 1001267, buy: 1001268 };
/** Seconds between two prizes that appear one after the other. */
const GAP = 0.05;

/** Unlocks the second reward of every level. */
export class actGeneral_pop extends view_base {
  lbIntro!: Label;
  ndPrize!: Node;
  price!: price_button;
  private recharge = 0;

  override initWidget(): void {
    this.lbIntro.string = i18n(TEXTS.intro);
    this.addStateLister(() => this.show(), 'UpdateActData');
    this.show();
    const closeOnceBought = () => {
      if (kivra.NewStore.getData('ActGenInfo').buy) this.close();
    };
    for (const message of ['MsgGeneralUpdate', 'GeneralUpdateByType', 'GeneralRwdUpdate'] as const) {
      this.addStateLister(closeOnceBought, message);
    }
  }

  private show(): void {
    const [rule] = rulesOf(ACTIVITY.nobility, RULE.unlock);
    this.recharge = Number(rule?.cond[1] ?? 0);
    this.price.setMoney(`${getPriceAtPayId(this.recharge)} ${i18n(TEXTS.buy)}`);
    drawEach(this.ndPrize, order_prize, getItemDataAtStr(rule?.reward), (prize, thing, place) =>
      prize.setPrize(thing, GAP * place),
    );
  }

  didClickBuy(): void {
    if (!isEndAct(ACTIVITY.nobility)) kivra.SdkMgr.requestRecharge(this.recharge);
  }
}

register(actGeneral_pop);
