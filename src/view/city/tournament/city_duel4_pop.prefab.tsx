/*
 * Shows the battles of one match as a list in a popup, one `city_duel4_unit` a row.
 */
import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { city_duel4_pop } from './city_duel4_pop';
import row from './city_duel4_unit.prefab';

export default prefab(city_duel4_pop, ui => (
  <Popup view={ui} title="对战记录">
    <Few bind={ui.vexaScoll} item={row} width={548} spacingY={8} />
  </Popup>
));
