import { prefab, set } from '../../../engine';
import card_attr_unit from './card_attr_unit.prefab';
import { common_attr_unit } from './common_attr_unit';

export default prefab(common_attr_unit, ui => (
  <layout type="grid" width={540} align="center" spacingX={12} spacingY={6}>
    {set(ui.pfAttr, card_attr_unit)}
  </layout>
));
