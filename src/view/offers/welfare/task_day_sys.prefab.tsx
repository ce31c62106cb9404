/*
 * Sets the shared reward page with rows that count time online, filled through `svRewards`.
 */
import { prefab } from '../../../engine';
import unit from './main_welfare_unit.prefab';
import { RewardPage } from './reward_page';
import { task_day_sys } from './task_day_sys';

export default prefab(task_day_sys, ui => (
  <RewardPage theme="clock" title="在线奖励" bind={ui.svRewards} item={unit} />
));
