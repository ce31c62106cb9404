/*
 * Draws one row of the rates, with the name at the left, shrunk if it is too long, and the rate at
 * the right.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { monthend_wearate_unit } from './monthend_wearate_unit';

export default prefab(monthend_wearate_unit, ui => (
  <node frame="row" width={540} height={64}>
    <label bind={ui.lbName} left={24} centerY={1} width={360} height={36} overflow="shrink" {...look.value} />
    <label bind={ui.lbRate} right={24} centerY={1} {...look.value} />
  </node>
));
