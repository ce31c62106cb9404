import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Place } from '../../../kit/people/place';
import { look } from '../../../kit/text';
import { legion_rank_unit } from './legion_rank_unit';

export default prefab(legion_rank_unit, ui => (
  <node width={540} height={82}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <Place bind={ui.place} x={-236} />
    <label bind={ui.lbName} x={-84} width={190} height={40} align="center" overflow="shrink" {...look.name} />
    <label bind={ui.lbLevel} x={76} {...look.value} fontSize={26} />
    <label bind={ui.lbMembers} x={206} {...look.value} />
  </node>
));
