/*
 * Lays out one attribute row: the name is pinned to the left edge, the value to the right, and the
 * arrow overhangs the top right corner.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { card_attr_unit } from './card_attr_unit';

export default prefab(card_attr_unit, ui => (
  <node frame="attr" width={264} height={48}>
    <label bind={ui.txtName} left={20} centerY={1} {...look.note} />
    <label bind={ui.txtValue} right={18} centerY={1} {...look.value} />
    <node node={ui.ndArrow} frame="ico-up" right={-4} top={-6} />
  </node>
));
