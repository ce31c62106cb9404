/*
 * Sets a rich line and a count side by side, 6 apart, from the left of the cell.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { card_rtattr_unit } from './card_rtattr_unit';

export default prefab(card_rtattr_unit, ui => (
  <node width={264} height={36}>
    <layout type="horizontal" align="center" spacingX={6} left={0} centerY={0}>
      <rich bind={ui.rtAttr} {...look.scene} />
      <label bind={ui.lbCount} {...look.scene} />
    </layout>
  </node>
));
