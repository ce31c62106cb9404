/*
 * An icon of 44 at the left edge and a text that starts at 54, which leaves a gap of 10.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { common_item3_unit } from './common_item3_unit';

export default prefab(common_item3_unit, ui => (
  <node width={240} height={48}>
    <sprite bind={ui.spItem} sizeMode="custom" left={0} width={44} height={44} />
    <label bind={ui.txtCount} left={54} {...look.value} />
  </node>
));
