import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { endless_reward_unit } from './endless_reward_unit';
import row from './endless_reward2_unit.prefab';

export default prefab(endless_reward_unit, ui => (
  <node {...full}>
    <List bind={ui.svFloors} item={row} width={664} spacing={12} top={14} bottom={14} centerX={0} />
  </node>
));
