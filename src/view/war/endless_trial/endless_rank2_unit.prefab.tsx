import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Place } from '../../../kit/people/place';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { endless_rank2_unit } from './endless_rank2_unit';

const line = { left: 138, width: 166, height: 32, overflow: 'shrink' } as const;

export default prefab(endless_rank2_unit, ui => (
  <node width={310} height={82}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <Place bind={ui.place} size={42} x={-126} />
    <ItemCell bind={ui.cell} size={70} left={56} centerY={0} />
    <label bind={ui.lbName} {...line} centerY={16} {...look.value} />
    <label bind={ui.lbFloors} {...line} centerY={-17} {...look.note} fontSize={22} />
  </node>
));
