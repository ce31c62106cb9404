import { register } from '../../../engine';
import { common_shop_base } from '../../common/shops/common_shop_base';

/** What members buy with the coins that they have fought for. */
export class legion_shop_sys extends common_shop_base {
  override _selectType = 10;
  override _wayName = '军团守护';

  protected override _initView(): void {
    this._showShopTank();
  }
}

register(legion_shop_sys);
