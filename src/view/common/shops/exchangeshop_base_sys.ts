import type { MallRow } from '../../../../content/tables/main/stage.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { getRewardItemData, type RewardEntry } from '../../../helpers/things/rewards';
import { view_base } from '../../view_base';
import type { banquet_exchange_unit } from './banquet_exchange_unit';
import { goodsOf, offersOf, purchaseOf } from './offers';

/** What a row of an exchange draws. */
export interface ExchangeEntry {
  mallCfg: MallRow;
  reward: RewardEntry<number>[];
  price?: number;
  /** Writes the price as a plain number. */
  showItemNum?: boolean;
  /** How far the player has come, where that unlocks offers. */
  nowTimes?: number;
  /** Offers open with draws: each brings so much of what they ask for. */
  drawWorth?: number;
  /** The activity that has to run. */
  actId?: number;
  /** Of the row; 0 for that of its prefab. */
  width?: number;
  buyCount: number;
}

/** An exchange lists all that it ever has, in its own order. */
export abstract class exchangeshop_base_sys extends view_base {
  vwShop!: ScrollView<banquet_exchange_unit>;
  width = 0;

  /** The shop's type. */
  _selectType = 0;
  _showItemNum: boolean | undefined;
  _nowCount: number | undefined;
  _actId: number | undefined;
  _drawWorth: number | undefined;

  override onLoad(): void {
    super.onLoad();
    this._initView();
    this.followState(() => this._showShopTank(), 'MsgBuyMallItemRsp', 'MsgMallBuyInfoRsp');
  }

  protected _initView(): void {
    this._showShopTank();
  }

  _showShopTank(): void {
    const offers = goodsOf(this._selectType);
    if (!offers.length) {
      console.log('没有刷出商品');
      return;
    }
    offers.sort((a, b) => (a.index ?? 0) - (b.index ?? 0));
    this.vwShop.showItem(offers.map(offer => this.entryOf(offer)));
  }

  private entryOf(mallCfg: MallRow): ExchangeEntry {
    const { _showItemNum: showItemNum, _nowCount: nowTimes, _actId: actId, _drawWorth: drawWorth, width } = this;
    const { id, itemModelId = 0, cost: price } = mallCfg;
    const reward = getRewardItemData(itemModelId, false);
    const buyCount = purchaseOf(id)?.count ?? 0;
    return { mallCfg, reward, price, showItemNum, nowTimes, width, actId, drawWorth, buyCount };
  }

  /** What is on offer now, for shops whose goods change. */
  _getMallMes() {
    return offersOf(this._selectType);
  }
}
