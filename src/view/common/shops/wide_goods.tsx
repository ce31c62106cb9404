import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { city_shop_unit } from './city_shop_unit';

const line = { left: 12, right: 12, align: 'center', overflow: 'shrink' } as const;

/** The same, two abreast. */
export default prefab(city_shop_unit, ui => (
  <node width={328} height={310}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <label bind={ui.txtName} {...line} height={40} top={12} {...look.name} />
    <ItemCell bind={ui.goods} size={128} top={58} centerX={0} />
    <label bind={ui.txtLimit} {...line} height={34} top={190} {...look.note} />
    <PriceButton bind={ui.price} bottom={12} centerX={0} click={ui.didClickBtn} />
    <Stamp kind="sold" node={ui.ndSoldOut} top={80} centerX={0} active={false} />
  </node>
));
