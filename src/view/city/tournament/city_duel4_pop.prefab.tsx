import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { city_duel4_pop } from './city_duel4_pop';
import row from './city_duel4_unit.prefab';

export default prefab(city_duel4_pop, ui => (
  <Popup view={ui} title="对战记录" height={582}>
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={54} bottom={36} centerX={0} />
  </Popup>
));
