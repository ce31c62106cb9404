/*
 * Lays out a row of the list of unplaced flags, a reduced flag cell with its name below.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { FlagCell } from './flag_cell';
import { flag_left_unit } from './flag_left_unit';

const SCALE = 0.82;

export default prefab(flag_left_unit, ui => (
  <node width={128} height={168}>
    <FlagCell bind={ui.flag} scale={SCALE} y={24} />
    <label bind={ui.lbName} y={-56} {...look.scene} />
  </node>
));
