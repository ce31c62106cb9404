import { prefab } from '../../engine';
import { look } from '../kit/text';
import { bat_log_unit } from './bat_log_unit';

const WIDTH = 640;

export default prefab(bat_log_unit, ui => (
  <layout type="grid" width={WIDTH}>
    <rich bind={ui.rtLog} {...look.body} fontSize={22} lineHeight={30} maxWidth={WIDTH} />
  </layout>
));
