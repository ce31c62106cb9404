/*
 * Lays out a shop tile with name, item, limit and price from top to bottom. The frame is a sprite
 * of its own that fills the tile, so the script can swap its picture when the offer is sold out.
 * The sold stamp lies over the item and starts hidden.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { city_shop_unit } from './city_shop_unit';

const line = { left: 10, right: 10, height: 34, align: 'center', overflow: 'shrink' } as const;

export default prefab(city_shop_unit, ui => (
  <node width={216} height={280}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <label bind={ui.txtName} {...line} top={8} {...look.value} />
    <ItemCell bind={ui.goods} size={110} top={45} centerX={0} />
    <label bind={ui.txtLimit} {...line} top={159} {...look.note} fontSize={22} />
    <PriceButton bind={ui.price} bottom={10} centerX={0} click={ui.didClickBtn} />
    <Stamp kind="sold" node={ui.ndSoldOut} top={60} centerX={0} active={false} />
  </node>
));
