/*
 * Lays out a titled pop-up with a single list, whose rows come from the painting row's prefab and
 * are supplied by the script.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { city_center_pop } from './city_center_pop';
import row from './city_center2_unit.prefab';

export default prefab(city_center_pop, ui => (
  <Popup view={ui} title="选择画作" height={1016}>
    <List bind={ui.vexaScoll} item={row} spacing={10} width={552} height={918} top={58} centerX={0} />
  </Popup>
));
