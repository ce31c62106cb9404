import { prefab } from '../../../engine';
import { fight_litpeo_unit } from './fight_litpeo_unit';

export default prefab(fight_litpeo_unit, ui => (
  <node node={ui.ndCell} frame="cell-5" width={92} height={92}>
    <sprite bind={ui.spHead} sizeMode="custom" width={72} height={72} />
  </node>
));
