import { CURRENCY } from '../../../../content/names';
import type { MallRow } from '../../../../content/tables/main/stage.rows';
import { dataOf } from '../../../helpers/data';
import { tell } from '../../../helpers/tell';
import { itemEnough } from '../../../helpers/things/prices';
import { Config } from '../../../tables/config';
import { offer_view } from '../offer_view';

const TOO_POOR = 1001074;

/** Sells for gold, as long as an activity runs, what the shop has on offer now. */
export abstract class mall_view extends offer_view {
  private get mall() {
    return kivra.NewStore.getData('MallInfo');
  }

  /** What a type of offers has now, and until when. */
  protected offersOf(type: number): { offers: MallRow[]; until: number } {
    const { list = [], time = 0 } = dataOf(this.mall.refresh, 'type', type) ?? {};
    return { offers: list.flatMap(id => Config('mall')?.[id] ?? []), until: time };
  }

  protected boughtOf({ id }: MallRow): number {
    return dataOf(this.mall.list, 'id', id)?.count ?? 0;
  }

  protected buy({ id, cost = 0 }: MallRow): void {
    if (itemEnough({ id: CURRENCY.gold, count: cost })) {
      this.inTime(() => kivra.Net.request(Proto_MAP.Mall.MsgBuyMallItemReq, { id, count: 1 }));
    } else tell(TOO_POOR);
  }
}
