/*
 * Lays out a gear card with two lines of smaller text beside the cell and the attributes in a
 * block below them. The view's `draw` fills these parts.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { Attributes } from '../../../kit/values/attributes';
import { common_bag5_unit } from './common_bag5_unit';
import { GearCard, line } from './gear_card';

export default prefab(common_bag5_unit, ui => (
  <GearCard ui={ui} height={188}>
    <label bind={ui.lbRank} {...line} top={46} {...look.note} fontSize={22} />
    <label bind={ui.lbSteps} {...line} top={74} {...look.note} fontSize={22} />
    <Attributes bind={ui.attributes} role="plain" width={306} left={8} top={111} />
  </GearCard>
));
