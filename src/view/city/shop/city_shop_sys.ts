import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { setting } from '../../../tables/setting';
import type { shop_btn_unit } from '../../common/pages/shop_btn_unit';
import type { TabData, TabRow } from '../../common/pages/tab_row';
import { common_shop_base } from '../../common/shops/common_shop_base';

const LEGION_SHOP = 10;
const NO_LEGION = 1001242;

interface ShopTab extends TabData {
  type: string;
  way: string;
}

interface OpenData {
  /** Place of the tab among all, those that are still closed included. */
  chooseNum?: number;
  /** Opens the purchase of this offer. */
  mallId?: number;
}

/** The shops of the city, each with its own currency. */
export class city_shop_sys extends common_shop_base {
  vwTopBtn!: ScrollView<shop_btn_unit>;
  itemWidth = 0;
  private chooseNum = 0;

  override initData({ chooseNum = 0, mallId = 0 }: OpenData = {}): void {
    this.chooseNum = chooseNum;
    this._mallId = mallId;
  }

  protected override _initView(): void {
    // whoever has a new function is offered what it needs
    kivra.Net.request(Proto_MAP.Mall.MsgMallBuyInfoReq);
    const role = kivra.DataMgr.getDataInst('Role');
    const texts = setting(SETTING.shopTabs, []);
    const first = this.refuses(Number.parseInt(texts[this.chooseNum], 10)) ? 0 : this.chooseNum;
    const tabs = texts.map((text, place) => {
      const [type, name, way, btnId] = text.split(':');
      const clickBack = (row: TabRow) => this._clickTopBtn(row);
      return { type, name, way, btnId, width: this.itemWidth, clickNow: place === first, clickBack };
    });
    const shown = tabs.filter(({ btnId }) => !btnId || role.getButtonOpenOrClose(btnId));
    const place = shown.findIndex(({ clickNow }) => clickNow);
    this.vwTopBtn.showItem(
      shown.map(({ btnId, ...tab }) => tab),
      place < 0 ? shown.length - 1 : place,
    );
  }

  /** The legion sells to its members only. */
  private refuses(type: number): boolean {
    const refused = type === LEGION_SHOP && !kivra.NewStore.getData('roleInfo').roleData?.aid;
    if (refused) tell(NO_LEGION);
    return refused;
  }

  _clickTopBtn(row: TabRow): void {
    const { type, way } = row.btnData as ShopTab;
    if (this.refuses(Number(type))) return;
    row.setSelect(true);
    this._selectType = Number(type);
    this._wayName = way;
    this.vwShop.scrollToOffset(0, 0);
    this._showShopTank();
  }
}

register(city_shop_sys);
