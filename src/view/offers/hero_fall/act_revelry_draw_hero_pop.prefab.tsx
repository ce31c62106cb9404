import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { act_revelry_draw_hero_pop } from './act_revelry_draw_hero_pop';
import row from './act_revelry_draw_hero_unit.prefab';

export default prefab(act_revelry_draw_hero_pop, ui => (
  <Popup view={ui} title="心仪武将" height={750}>
    <List bind={ui.svHeroes} item={row} spacing={8} width={540} top={58} bottom={36} centerX={0} />
  </Popup>
));
