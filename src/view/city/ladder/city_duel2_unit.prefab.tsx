import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { city_duel2_unit } from './city_duel2_unit';

export default prefab(city_duel2_unit, ui => (
  <node frame="row" width={548} height={112}>
    <label bind={ui.txtName} left={24} centerY={0} width={180} height={40} overflow="shrink" {...look.name} />
    <ItemRow bind={ui.rewards} size={86} right={20} centerY={1} />
  </node>
));
