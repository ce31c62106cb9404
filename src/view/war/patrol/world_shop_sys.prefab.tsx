import { prefab } from '../../../engine';
import { Window } from '../../../kit/window';
import { ShopGoods } from '../../common/shops/shop_goods';
import { world_shop_sys } from './world_shop_sys';

export default prefab(world_shop_sys, ui => (
  <Window view={ui} title="巡逻商店">
    <ShopGoods ui={ui} place="scene/trading-post" top={14} bottom={18} centerX={0} />
  </Window>
));
