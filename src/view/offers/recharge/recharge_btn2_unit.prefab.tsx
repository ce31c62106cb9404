/*
 * Draws the tab as a TabButton of the "page" kind and sends its tap to didClickThisBtn.
 */
import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { recharge_btn2_unit } from './recharge_btn2_unit';

export default prefab(recharge_btn2_unit, ui => (
  <TabButton ui={ui} kind="page" width={136} height={80} click={ui.didClickThisBtn} />
));
