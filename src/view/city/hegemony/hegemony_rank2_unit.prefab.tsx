import { prefab } from '../../../engine';
import { Place } from '../../../kit/people/place';
import { look } from '../../../kit/text';
import { hegemony_rank2_unit } from './hegemony_rank2_unit';

export default prefab(hegemony_rank2_unit, ui => (
  <node width={548} height={44}>
    <Place bind={ui.place} left={60} centerY={0} scale={0.7} />
    <rich bind={ui.txtName} left={104} centerY={0} {...look.name} fontSize={24} maxWidth={0} />
    <label bind={ui.txtLevel} right={40} centerY={0} {...look.value} />
  </node>
));
