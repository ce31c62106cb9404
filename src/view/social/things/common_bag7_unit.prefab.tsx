/*
 * Lays out a gear card of the default height 120, with the attributes in a single column beside
 * the cell.
 */
import { prefab } from '../../../engine';
import { Attributes } from '../../../kit/values/attributes';
import { common_bag7_unit } from './common_bag7_unit';
import { GearCard } from './gear_card';

export default prefab(common_bag7_unit, ui => (
  <GearCard ui={ui}>
    <Attributes bind={ui.attributes} role="plain" columns={1} width={170} left={108} top={66} />
  </GearCard>
));
