/*
 * Lays out the popup of tower rewards: a bar with a part for each job, and below it the list of
 * floors for the part chosen.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { PartBar } from '../../common/pages/part_bar';
import { mostrank_reward_sys } from './mostrank_reward_sys';
import row from './mostrank_reward_unit.prefab';

export default prefab(mostrank_reward_sys, ui => (
  <Popup view={ui} title="通关奖励" height={884}>
    <PartBar bind={ui.jobs} width={540} top={64} centerX={0} />
    <List bind={ui.svFloors} item={row} spacing={8} width={548} top={152} bottom={40} centerX={0} />
  </Popup>
));
