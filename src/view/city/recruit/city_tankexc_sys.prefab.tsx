/*
 * Lays out the exchange: the points over the hall, and a list in three columns below. The hall
 * ends at 12 + 176 = 188, so the list starts at 200.
 */
import { prefab } from '../../../engine';
import { ListPage } from '../../../kit/list';
import { Window } from '../../../kit/window';
import { city_tankexc_sys } from './city_tankexc_sys';
import hero from './city_tanklit_unit.prefab';
import { Hall, Owned } from './hall';

export default prefab(city_tankexc_sys, ui => (
  <Window view={ui} title="武将兑换">
    <Hall>
      <Owned icon="draw-point" count={ui.txtPreScore} />
    </Hall>
    <ListPage bind={ui.vwTank} item={hero} columns={3} spacing={8} top={200} />
  </Window>
));
