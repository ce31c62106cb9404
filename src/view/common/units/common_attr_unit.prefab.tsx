/*
 * Wraps the attribute list in a 540×102 node; the unit fills it through `lines`.
 */
import { prefab } from '../../../engine';
import { Attributes } from '../../../kit/values/attributes';
import { common_attr_unit } from './common_attr_unit';

export default prefab(common_attr_unit, ui => (
  <node width={540} height={102}>
    <Attributes bind={ui.lines} />
  </node>
));
