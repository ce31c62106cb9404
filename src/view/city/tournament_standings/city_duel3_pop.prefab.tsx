import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { city_duel3_pop } from './city_duel3_pop';
import row from './city_duel6_unit.prefab';
import { Stages } from './stages';

export default prefab(city_duel3_pop, ui => (
  <Stages ui={ui} title="大会奖励">
    <List bind={ui.vexaScoll} item={row} spacing={12} {...full} />
  </Stages>
));
