import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Place } from '../../../kit/people/place';
import { look } from '../../../kit/text';
import { copy_weapon_unit } from './copy_weapon_unit';

export default prefab(copy_weapon_unit, ui => (
  <node width={672} height={72}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <Place bind={ui.mark} size={48} left={52} centerY={0} />
    <label bind={ui.txtName} {...look.value} fontSize={26} left={126} centerY={0} />
    <label bind={ui.txtFloor} {...look.value} color={look.heading.color} x={110} />
    <label bind={ui.txtTime} {...look.value} right={42} centerY={0} />
  </node>
));
