/*
 * Lays out the ladder's reward popup: a tab bar at the top and under it one list, which
 * city_duel2_pop refills for whichever tab is chosen.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { PartBar } from '../../common/pages/part_bar';
import { city_duel2_pop } from './city_duel2_pop';
import row from './city_duel2_unit.prefab';

export default prefab(city_duel2_pop, ui => (
  <Popup view={ui} title="擂台奖励" height={968} hills>
    <PartBar bind={ui.tabs} width={540} top={64} centerX={0} />
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={152} bottom={40} centerX={0} />
  </Popup>
));
