import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { RushPage } from './rush_page';
import { rush_reward_sys } from './rush_reward_sys';
import unit from './rush_reward_unit.prefab';

export default prefab(rush_reward_sys, ui => (
  <RushPage
    ui={ui}
    height={216}
    picture="scene/rush-road"
    people={<Figure sprite={ui.spOwn} size={0.25} x={-92} y={-66} />}
  >
    <List bind={ui.svRewards} item={unit} spacing={8} width={664} top={255} bottom={14} centerX={0} />
  </RushPage>
));
