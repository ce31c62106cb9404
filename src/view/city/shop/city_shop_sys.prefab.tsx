import { prefab, set } from '../../../engine';
import { List } from '../../../kit/list';
import { Window } from '../../../kit/window';
import tab from '../../common/pages/shop_btn_unit.prefab';
import { ShopGoods } from '../../common/shops/shop_goods';
import { city_shop_sys } from './city_shop_sys';

export default prefab(city_shop_sys, ui => (
  <Window view={ui} title="商城">
    {set(ui.itemWidth, 106)}
    <List bind={ui.vwTopBtn} item={tab} horizontal spacing={4} width={696} height={76} top={10} centerX={0} />
    <ShopGoods ui={ui} top={82} bottom={18} centerX={0} />
  </Window>
));
