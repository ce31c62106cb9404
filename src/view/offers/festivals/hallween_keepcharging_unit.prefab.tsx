/*
 * Lays out the row of a pack: limit and price on top, then the fixed item, a dividing line and the
 * places for chosen items, with the action on the right. The goods share one node so that they
 * fade together when the pack is sold out, while the labels above them do not.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Few } from '../../../kit/list';
import { PriceButton } from '../../../kit/offers/price';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { hallween_keepcharging_unit } from './hallween_keepcharging_unit';
import choice from './hallween_keepcharging3_unit.prefab';

const LINE = '#c9a878';
/**
 * Shared by the buttons for choosing and buying, of which hallween_keepcharging_unit shows at most
 * one: choosing comes first, and buying takes its place.
 */
const END = { width: 180, height: 80, right: 20, top: 70 };

export default prefab(hallween_keepcharging_unit, ui => (
  <node width={696} height={176}>
    <sprite bind={ui.spFrame} frame="festival-row-1" {...full} />
    <label bind={ui.lbLimit} left={26} top={10} {...look.scene} fontSize={26} />
    <label bind={ui.lbPrice} right={28} top={10} {...look.accent} fontSize={26} />
    <node node={ui.ndGoods} {...full}>
      <ItemCell bind={ui.fixed} size={90} left={26} top={66} />
      <fill left={132} top={66} width={2} height={90} color={LINE} />
      <Few bind={ui.choices} item={choice} width={294} spacingX={12} left={152} top={66} />
    </node>
    <TextButton node={ui.ndChoose} role="jade" text="选择" {...END} click={ui.didClickAdd} />
    <PriceButton bind={ui.ndBuy} {...END} click={ui.didClickBuy} />
    <Stamp node={ui.ndSold} kind="sold" right={34} top={66} />
  </node>
));
