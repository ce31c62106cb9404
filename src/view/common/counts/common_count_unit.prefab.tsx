/*
 * Lays out one counter line, with the count kept 78 from the right edge to leave room for the plus
 * button.
 */
import { prefab } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { common_count_unit } from './common_count_unit';

export default prefab(common_count_unit, ui => (
  <node frame="panel-well" width={300} height={60}>
    <label bind={ui.txtName} left={18} {...look.note} />
    <label bind={ui.txtCount} right={78} {...look.value} />
    <MiniButton node={ui.ndAdd} text="+" right={0} scale={0.75} />
  </node>
));
