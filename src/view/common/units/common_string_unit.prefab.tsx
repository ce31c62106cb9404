/*
 * Wraps one rich text at 540 and gives it to `fit_height` as well: two lines of 38 already need
 * 76, more than the node's 40.
 */
import { prefab, use } from '../../../engine';
import { fit_height } from '../../../kit/fit_height';
import { look } from '../../../kit/text';
import { common_string_unit } from './common_string_unit';

const WIDTH = 540;

export default prefab(common_string_unit, ui => (
  <node width={WIDTH} height={40}>
    {use(fit_height, { text: ui.rtString })}
    <rich bind={ui.rtString} {...look.body} lineHeight={38} maxWidth={WIDTH} />
  </node>
));
