/*
 * Puts the line of raised levels and a single-column attribute list into the shared `GearCard`,
 * which also gets the unit for its own bindings.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { Attributes } from '../../../kit/values/attributes';
import { common_bag2_unit } from './common_bag2_unit';
import { GearCard, line } from './gear_card';

export default prefab(common_bag2_unit, ui => (
  <GearCard ui={ui}>
    <label bind={ui.lbLevels} {...line} top={46} {...look.note} fontSize={22} />
    <Attributes bind={ui.attributes} role="plain" columns={1} width={170} left={108} top={75} />
  </GearCard>
));
