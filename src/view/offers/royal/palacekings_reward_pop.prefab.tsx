/*
 * Lays out the rewards window as one scrolling list, whose entries are built from the unit prefab
 * and filled by the view through `svGroups`.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { palacekings_reward_pop } from './palacekings_reward_pop';
import group from './palacekings_reward_unit.prefab';

export default prefab(palacekings_reward_pop, ui => (
  <Popup view={ui} title="奖励" height={1000}>
    <List bind={ui.svGroups} item={group} spacing={14} width={546} top={58} bottom={44} centerX={0} />
  </Popup>
));
