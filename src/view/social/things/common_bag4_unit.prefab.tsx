/*
 * Lays out a gear card with a level line beside the cell and the attributes in a block below. The
 * view's `draw` fills both and may lower the height of 188 given here.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { Attributes } from '../../../kit/values/attributes';
import { common_bag4_unit } from './common_bag4_unit';
import { GearCard, line } from './gear_card';

export default prefab(common_bag4_unit, ui => (
  <GearCard ui={ui} height={188}>
    <label bind={ui.lbLevel} {...line} top={52} {...look.note} />
    <Attributes bind={ui.attributes} role="plain" width={306} left={8} top={111} />
  </GearCard>
));
