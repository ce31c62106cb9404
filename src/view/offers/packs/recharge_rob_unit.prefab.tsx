/*
 * Lays out one bargain. The title and rewards lie in a node of their own, so that they can turn
 * pale together while the limit, the button and the stamp keep their full strength.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { recharge_rob_unit } from './recharge_rob_unit';

/**
 * The button and the stamp share the right end, and the unit shows one of them at a time.
 */
export default prefab(recharge_rob_unit, ui => (
  <node width={664} height={142}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <node node={ui.ndGoods} {...full}>
      <label bind={ui.lbTitle} left={20} top={8} {...look.heading} fontSize={28} />
      <ItemRow bind={ui.rewards} size={84} spacingX={8} left={18} bottom={12} />
    </node>
    <label bind={ui.lbLimit} right={26} top={10} {...look.note} fontSize={22} />
    <PriceButton bind={ui.price} width={168} right={18} bottom={14} click={ui.didClickBuy} />
    <Stamp kind="sold" node={ui.ndSold} right={28} bottom={8} active={false} />
  </node>
));
