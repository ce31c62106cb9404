/*
 * Sets name, value and arrow in one row from the left, so that the value starts where the name
 * ends.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { card_attr_unit } from './card_attr_unit';

export default prefab(card_attr_unit, ui => (
  <node width={264} height={36}>
    <layout type="horizontal" align="center" left={0} centerY={0}>
      <label bind={ui.lbName} {...look.scene} />
      <label bind={ui.lbValue} {...look.scene} />
      <node node={ui.ndArrow} frame="ico-up" />
    </layout>
  </node>
));
