/*
 * Puts two pages into the same spot below the tabs, one for points and one for ranks; the view
 * shows one and hides the other.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { PartBar } from '../../common/pages/part_bar';
import { legion_reward_sys } from './legion_reward_sys';
import points from './legion_reward_unit.prefab';
import ranks from './legion_rewardPeo_unit.prefab';

/**
 * Shared by both pages, so nothing shifts when the tab changes.
 */
const LIST = { width: 548, top: 148, centerX: 0 };

/**
 * The ranks start hidden, as the pages would overlap. Their list ends 48 above the foot to leave
 * room for the hint.
 */
export default prefab(legion_reward_sys, ui => (
  <Popup view={ui} title="军团战奖励" height={918}>
    <PartBar bind={ui.tabs} width={546} top={62} centerX={0} />
    <List bind={ui.svPoints} item={points} spacing={12} {...LIST} bottom={36} />
    <node node={ui.ndRanks} {...LIST} bottom={36} active={false}>
      <List bind={ui.svRanks} item={ranks} width={548} spacing={12} top={0} bottom={48} centerX={0} />
      <label bind={ui.lbHint} bottom={4} centerX={0} {...look.note} fontSize={23} />
    </node>
  </Popup>
));
