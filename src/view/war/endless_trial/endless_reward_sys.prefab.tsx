import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import row from './endless_rank3_unit.prefab';
import { endless_reward_sys } from './endless_reward_sys';

export default prefab(endless_reward_sys, ui => (
  <Popup view={ui} title="排名奖励" height={670}>
    <List bind={ui.svRanks} item={row} width={548} spacing={8} top={64} bottom={108} centerX={0} />
    <label bind={ui.lbOwn} bottom={50} {...look.value} fontSize={28} />
  </Popup>
));
