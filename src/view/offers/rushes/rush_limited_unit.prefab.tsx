/*
 * Lays out an offer as a row: day, items and both prices at the left, and the button, the seal for
 * the saving and the limit at the right. The view fills the parts and receives the click.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import { Seal } from '../../../kit/offers/stamps';
import { look, SHORT } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { rush_limited_unit } from './rush_limited_unit';

/**
 * The frame, the button and the limit stand outside `ndGoods`, so they keep their full strength
 * when the view makes the goods pale. A sold-out frame gets another picture instead.
 */
export default prefab(rush_limited_unit, ui => (
  <node width={664} height={170}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <node node={ui.ndGoods} {...full}>
      <node frame="rush-day" left={16} top={-6}>
        <label bind={ui.lbDay} y={6} {...look.scene} bold={900} fontSize={44} />
      </node>
      <ItemRow bind={ui.items} size={82} spacingX={9} left={104} top={14} />
      <layout type="horizontal" spacingX={18} left={106} bottom={12}>
        <label bind={ui.lbFull} {...look.note} />
        <label bind={ui.lbPrice} {...look.value} color={SHORT} />
      </layout>
    </node>
    <PriceButton bind={ui.price} width={168} right={16} top={50} click={ui.didClickBuy} />
    <node node={ui.ndCheaper} scale={0.8} width={140} height={50} right={28} top={6}>
      <Seal label={ui.lbCheaper} />
    </node>
    <label bind={ui.lbLimit} right={30} bottom={12} {...look.note} />
  </node>
));
