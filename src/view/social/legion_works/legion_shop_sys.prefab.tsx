/*
 * Spreads the shared goods view over the page and hands it the script's slots to bind.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { ShopGoods } from '../../common/shops/shop_goods';
import { legion_shop_sys } from './legion_shop_sys';

export default prefab(legion_shop_sys, ui => (
  <node {...full}>
    <ShopGoods ui={ui} top={0} bottom={14} centerX={0} />
  </node>
));
