/*
 * Shows one hero with his price and lets the player buy him. `initData` keeps the offer and the
 * hero's id; a press on the price checks the balance, asks for consent and then calls `buy` from
 * the base class. `didBuy` opens the window that celebrates the hero.
 */
import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { openItemView } from '../../../helpers/things/items';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { price_button } from '../../../kit/offers/price_button';
import { Config } from '../../../tables/config';
import { OfferRow } from '../../common/shops/offer_row';
import type { hero_stand } from './hero_stand';

const TOO_POOR = 1001098;
const SURE = 1001107;

/** A hero who joins for points. */
export class city_tanklit_unit extends OfferRow {
  hero!: hero_stand;
  price!: price_button;
  protected tooPoor = TOO_POOR;
  private heroId = 0;

  initData(_index: number, { mallCfg }: { mallCfg: MallRow }): void {
    const { itemModelId = 0, costtype = 0, cost = 0 } = mallCfg;
    this.offer = mallCfg;
    // The offer names an item; the hero is the first thing that item gives, or 0 if it gives
    // nothing.
    this.heroId = getRewardItemData(itemModelId, false)[0]?.id ?? 0;
    this.hero.setThing(this.heroId);
    this.price.setPrice({ id: costtype, count: cost });
  }

  didClickExchange(): void {
    const { id, costtype = 0, cost = 0 } = this.offer;
    // Exactly enough will do: at a cost of 100, a count of 100 passes and 99 gets the message.
    if (cost > kivra.DataMgr.getDataInst('Bag').getItemCount(costtype)) {
      tell(this.tooPoor);
      return;
    }
    const name = Config('card')?.[this.heroId]?.name ?? '';
    kivra.ViewMgr.showAlert({ describe: this.question(name, cost), sureCallback: () => this.buy(id, 1) });
  }

  /**
   * The price is handed over too, though this wording doesn't use it.
   */
  protected question(name: string, _cost: number): string {
    return i18n(SURE, name);
  }

  didClickTank(): void {
    openItemView(this.heroId);
  }

  protected override didBuy(): void {
    kivra.ViewMgr.showUI('common_gettank_sys', null, 0, { list: [this.heroId] });
  }
}

register(city_tanklit_unit);
