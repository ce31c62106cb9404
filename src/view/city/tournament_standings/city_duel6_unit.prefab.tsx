import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { city_duel6_unit } from './city_duel6_unit';

export default prefab(city_duel6_unit, ui => (
  <node frame="row" width={548} height={104}>
    <layout type="horizontal" align="center" spacingX={20} left={22} centerY={0}>
      <sprite bind={ui.spMedal} frame="medal-1" sizeMode="custom" width={52} height={61} />
      <label bind={ui.txtName} {...look.heading} fontSize={27} />
    </layout>
    <ItemRow bind={ui.rewards} size={82} right={20} centerY={1} />
  </node>
));
