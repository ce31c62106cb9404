/*
 * One row of a list: a single line of rich text whose content the bound component sets.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { pool_turntable2_unit } from './pool_turntable2_unit';

export default prefab(pool_turntable2_unit, ui => (
  <node width={416} height={30}>
    <rich bind={ui.rtText} left={4} centerY={0} {...look.value} fontSize={22} />
  </node>
));
