/*
 * Joins the shared reward page with a notice that starts hidden. The class shows it when there is
 * no achievement to list.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { RewardPage } from './reward_page';
import { task_achieve_sys } from './task_achieve_sys';
import unit from './welfare_feat_unit.prefab';

export default prefab(task_achieve_sys, ui => (
  <node {...full}>
    <RewardPage theme="scholar" title="成就" bind={ui.svRewards} item={unit} />
    <Empty node={ui.ndEmpty} picture="drum" text="功业皆已受赏" onSilk active={false} />
  </node>
));
