/*
 * Makes the flag picture a prefab of its own, whose script fills both slots.
 */
import { prefab } from '../../../engine';
import { FLAG_SIZE, FlagFace } from './flag_cell';
import { flag_lit_unit } from './flag_lit_unit';

export default prefab(flag_lit_unit, ui => (
  <node {...FLAG_SIZE}>
    <FlagFace sprite={ui.spFlag} name={ui.lbName} />
  </node>
));
