import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { Component, register } from '../../../engine';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { price_button } from '../../../kit/offers/price_button';
import { explainTroop } from '../troops/explain';
import type { troop_card } from '../troops/troop_card';

interface TroopOffer {
  mallCfg: MallRow;
  exchange(troop: number): void;
}

/** A troop that can be had for points. */
export class corp_tanklit_unit extends Component {
  card!: troop_card;
  price!: price_button;
  private offer!: TroopOffer;
  private troop = 0;

  initData(_index: number, offer: TroopOffer): void {
    const { itemModelId = 0, costtype = 0, cost = 0 } = offer.mallCfg;
    this.offer = offer;
    this.troop = getRewardItemData(itemModelId, false)[0]?.id ?? 0;
    this.card.setTroop({ id: this.troop });
    this.price.setPrice({ id: costtype, count: cost });
  }

  didClickExchange(): void {
    this.offer.exchange(this.troop);
  }

  didClickTank(): void {
    explainTroop(this.troop);
  }
}

register(corp_tanklit_unit);
