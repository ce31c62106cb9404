import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { battle_reward_sys } from './battle_reward_sys';
import row from './battle_reward_unit.prefab';

export default prefab(battle_reward_sys, ui => (
  <Popup view={ui} title="通关奖励" height={900}>
    <List
      bind={ui.vwReward}
      item={row}
      {...{ left: 36, right: 36, top: 62, bottom: 36 }}
      spacing={8}
      maxRefreshCount={8}
    />
  </Popup>
));
