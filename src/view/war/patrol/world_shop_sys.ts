import { register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { common_shop_base } from '../../common/shops/common_shop_base';

const WAY = 1001509;

/** What the merchants of the patrol sell for army pay. */
export class world_shop_sys extends common_shop_base {
  override _selectType = 20;

  protected override _initView(): void {
    this._wayName = i18n(WAY);
    this._showShopTank();
  }
}

register(world_shop_sys);
