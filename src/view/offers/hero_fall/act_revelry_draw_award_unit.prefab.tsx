import { prefab } from '../../../engine';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { act_revelry_draw_award_unit } from './act_revelry_draw_award_unit';

export default prefab(act_revelry_draw_award_unit, ui => (
  <node width={92} height={180}>
    <ItemCell bind={ui.cell} size={88} y={46} />
    <Stamp kind="got" node={ui.ndHad} y={46} scale={0.72} />
    <sprite bind={ui.spMark} frame="mark-off" y={-32} />
    <label bind={ui.lbCount} y={-72} {...look.value} />
  </node>
));
