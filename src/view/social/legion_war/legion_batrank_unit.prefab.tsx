import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Place } from '../../../kit/people/place';
import { look } from '../../../kit/text';
import { legion_batrank_unit } from './legion_batrank_unit';

export default prefab(legion_batrank_unit, ui => (
  <node width={548} height={86}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <Place bind={ui.place} left={44} centerY={1} />
    <label bind={ui.lbName} left={104} centerY={1} width={270} height={40} overflow="shrink" {...look.name} />
    <label bind={ui.lbPoints} right={26} centerY={1} {...look.value} fontSize={26} />
  </node>
));
