/*
 * Lays out the tab of a group: the shared tab button with a picture inside, scaled to 0.73.
 */
import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { welfare_group_unit } from './welfare_group_unit';

export default prefab(welfare_group_unit, ui => (
  <TabButton ui={ui} kind="group" width={136} height={112} click={ui.didClickThisBtn}>
    <sprite bind={ui.spIcon} y={14} scale={0.73} />
  </TabButton>
));
