import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { bat_log_unit } from './bat_log_unit';

const WIDTH = 640;
const LINE = 30;

export default prefab(bat_log_unit, ui => (
  <layout type="grid" width={WIDTH} height={LINE}>
    <rich bind={ui.rtLog} {...look.body} fontSize={22} lineHeight={LINE} maxWidth={WIDTH} />
  </layout>
));
