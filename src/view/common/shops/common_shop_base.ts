import type { Common, Mall } from '../../../../content/made/messages';
import type { MallRow } from '../../../../content/tables/main/stage.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { getSmallItemPath } from '../../../core/pictures/picture_paths';
import type { Label, Node, Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { getCountDownByTimeStamp, getTimeDownStrAtSecond } from '../../../helpers/time';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { city_shop_unit } from './city_shop_unit';
import { goodsOf, offersOf, purchaseOf, rowsOf } from './offers';

/** What a row of a shop draws. */
export interface MallEntry {
  mallCfg: MallRow;
  buyInfo: Common.Reward | undefined;
  /** The offer that is to be chosen at once. */
  clickMall?: number;
  /** Of the row; 0 for that of its prefab. */
  shopWidth?: number;
  showHeight?: number;
}

const TEXT = { way: 1001099, refresh: 1001456 };
/** Amounts are written in full up to here. */
const LONG_COUNT = 100_000;
/** Until the block beside the list has its width. */
const LAYOUT_DELAY = 0.2;

/** A shop of one currency, with what it offers now. */
export abstract class common_shop_base extends view_base {
  txtItemName!: Label;
  txtItemNum!: Label;
  spMoney!: Sprite;
  txtGetWay!: Label;
  txtTimeRefresh!: Label;
  vwShop!: ScrollView<city_shop_unit>;
  /** Stands in an empty shop. */
  ndEmpty: Node | undefined;
  /** A block at the side of the list, and what they share of the width. */
  ndLay: Node | undefined;
  ndView: Node | undefined;
  allLength = 640;
  shopWidth = 0;
  showHeight = 0;

  /** The shop's type. */
  _selectType = 0;
  /** Where its currency comes from. */
  _wayName = '';
  /** The offer that the next list chooses. */
  _mallId = 0;
  /** What its goods are paid in. */
  private currency = 0;
  private refreshTime: number | undefined;
  private timeLeft = -1;

  /** Makes what the shop has of its own, and mostly chooses its first type. */
  protected abstract _initView(): void;

  override onLoad(): void {
    super.onLoad();
    this._initView();
    this.followState(() => this._showShopTank(), 'MsgBuyMallItemRsp', 'MsgMallBuyInfoRsp');
    this.followBag(() => this.showOwned());
  }

  _showShopTank(): void {
    const offers = this._getMallMes();
    const list = this._getMallList(offers);
    const [first] = list.length ? list.map(({ mallCfg }) => mallCfg) : rowsOf(this._selectType);
    if (first) this._showTopInfo(first, offers);
    if (this.ndEmpty) this.ndEmpty.active = !list.length;
    const chosen = list.findIndex(({ mallCfg }) => mallCfg.id === this._mallId);
    this.vwShop.showItem(list, chosen < 0 ? undefined : chosen);
    this._mallId = 0;
  }

  /** What is on offer now, for shops whose goods change. */
  _getMallMes(): Mall.ShopOffers | undefined {
    return offersOf(this._selectType);
  }

  _getMallList(offers?: Mall.ShopOffers): MallEntry[] {
    const ids = offers?.list ?? [];
    const { shopWidth, showHeight, _mallId: clickMall } = this;
    return goodsOf(this._selectType)
      .filter(({ id }) => !ids.length || ids.includes(id))
      .map(mallCfg => ({ mallCfg, buyInfo: purchaseOf(mallCfg.id), clickMall, shopWidth, showHeight }))
      .filter(({ mallCfg: { countlimit, showcountlimit }, buyInfo }) => {
        return !countlimit || showcountlimit || (buyInfo?.count ?? 0) < countlimit;
      });
  }

  _showTopInfo({ costtype = 0 }: MallRow, offers?: Mall.ShopOffers): void {
    this.currency = costtype;
    this.txtItemName.string = `${Config('item')?.[costtype]?.name ?? ''}:`;
    this.showOwned();
    this.autoSetSprite(this.spMoney, getSmallItemPath(costtype), undefined, false, true);
    this.txtGetWay.string = i18n(TEXT.way, this._wayName);
    this.refreshTime = offers?.time;
    this.timeLeft = -1;
    if (!this.refreshTime) this.txtTimeRefresh.string = '';
    this.fitList();
  }

  private showOwned(): void {
    const owned = kivra.DataMgr.getDataInst('Bag').getItemCount(this.currency);
    this.txtItemNum.string = String(formatNumToBig(owned, undefined, LONG_COUNT));
  }

  private fitList(): void {
    const { ndLay, ndView } = this;
    if (!ndLay || !ndView) return;
    ndView.width = 0;
    this.scheduleOnce(() => {
      ndView.width = this.allLength - ndLay.width;
    }, LAYOUT_DELAY);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.refreshTime) return;
    const left = getCountDownByTimeStamp(this.refreshTime);
    if (left === this.timeLeft) return;
    this.timeLeft = left;
    this.txtTimeRefresh.string = i18n(TEXT.refresh, getTimeDownStrAtSecond(left));
  }
}
