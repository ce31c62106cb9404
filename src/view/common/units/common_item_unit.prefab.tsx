/*
 * A single rich text in a 240×40 node; the unit sets its anchor, which decides whether it is
 * centred.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { common_item_unit } from './common_item_unit';

export default prefab(common_item_unit, ui => (
  <node width={240} height={40}>
    <rich bind={ui.txtItem} {...look.value} />
  </node>
));
