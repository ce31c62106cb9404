/*
 * Lays out the popup of draw rewards, a single list that fills the space below the title.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { monthend_weareward_sys } from './monthend_weareward_sys';
import row from './monthend_weareward_unit.prefab';

export default prefab(monthend_weareward_sys, ui => (
  <Popup view={ui} title="累抽奖励" height={830}>
    <List bind={ui.svRewards} item={row} spacing={8} width={552} top={64} bottom={32} centerX={0} />
  </Popup>
));
