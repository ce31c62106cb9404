import type { Common } from '../../../../content/made/messages';
import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { BaseComponent } from '../../../core/component/base_component';

/** Sells an offer of the table `mall`. */
export abstract class OfferRow extends BaseComponent {
  protected offer!: MallRow;
  /** The offer that is being bought: the answers to other purchases are not for this row. */
  private awaited: number | undefined;

  override onLoad(): void {
    this.addStateLister(({ mallBuy = [], list = [] }) => {
      if (!mallBuy.some(({ id }) => id === this.awaited)) return;
      this.awaited = undefined;
      this.didBuy(list);
    }, 'MsgBuyMallItemRsp');
    this.addStateLister(() => {
      this.awaited = undefined;
    }, 'MsgError');
  }

  /** Asks how many the player wants, and buys them. */
  protected choose(itemId: number, most: number): void {
    const { id, costtype = 0, cost = 0 } = this.offer;
    const sureClick = (count: number) => this.buy(id, count);
    const buyData = { id: itemId, costId: costtype, baseCostNum: cost, limitMax: most, min: 1, sureClick };
    kivra.ViewMgr.showUI('shop_buy_pop', null, 0, { buyData });
  }

  protected buy(id: number, count: number): void {
    this.awaited = id;
    kivra.Net.request(Proto_MAP.Mall.MsgBuyMallItemReq, { id, count });
  }

  protected didBuy(gains: Common.Reward[]): void {
    kivra.ViewMgr.showRewardGet(gains);
  }
}
