/*
 * Wraps one gear slot in a node of the `high` shape's size for `card_item_unit`.
 */
import { prefab } from '../../../engine';
import { GearSlot, SHAPES } from '../../../kit/heroes/gear';
import { card_item_unit } from './card_item_unit';

export default prefab(card_item_unit, ui => (
  <node {...SHAPES.high.size}>
    <GearSlot bind={ui.slot} kind={1} text="" />
  </node>
));
