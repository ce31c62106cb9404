import { prefab } from '../../../engine';
import { RewardPage } from './reward_page';
import { task_achieve_sys } from './task_achieve_sys';
import unit from './welfare_feat_unit.prefab';

export default prefab(task_achieve_sys, ui => (
  <RewardPage theme="scholar" title="成就" bind={ui.svRewards} item={unit} />
));
