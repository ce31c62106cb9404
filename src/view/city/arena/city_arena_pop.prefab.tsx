import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { OwnPrize } from '../../../kit/people/prizes';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { city_arena_pop } from './city_arena_pop';
import row from './city_arena2_unit.prefab';

export default prefab(city_arena_pop, ui => (
  <Popup view={ui} title="名次奖励" height={900}>
    <label bind={ui.txtTips} top={58} {...look.note} />
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={100} bottom={160} centerX={0} />
    <OwnPrize rank={ui.txtRank} rewards={ui.rewards} />
  </Popup>
));
