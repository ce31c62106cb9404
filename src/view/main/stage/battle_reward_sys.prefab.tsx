import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { battle_reward_sys } from './battle_reward_sys';
import row from './battle_reward_unit.prefab';

/** Five rows, and a little of the sixth. */
const HEIGHT = 850;

export default prefab(battle_reward_sys, ui => (
  <Popup view={ui} title="通关奖励">
    <List
      bind={ui.vwReward}
      item={row}
      width={548}
      height={HEIGHT}
      maxHeight={HEIGHT}
      spacing={8}
      maxRefreshCount={8}
    />
  </Popup>
));
