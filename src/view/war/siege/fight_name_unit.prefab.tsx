/*
 * One row of a siege's queue: country on the left, name in the middle, state on the right. The
 * name's box runs from 140 to 408 of 524 and shrinks its text, so a long name doesn't run into the
 * state.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { fight_name_unit } from './fight_name_unit';

export default prefab(fight_name_unit, ui => (
  <node width={524} height={74}>
    <sprite bind={ui.spRow} frame="row" type="sliced" sizeMode="custom" {...full} />
    <label bind={ui.txtCamp} {...look.value} fontSize={26} left={20} centerY={0} />
    <label
      bind={ui.txtName}
      {...look.value}
      fontSize={26}
      left={140}
      centerY={0}
      width={268}
      height={40}
      overflow="shrink"
    />
    <label bind={ui.txtState} {...look.note} right={20} centerY={0} />
  </node>
));
