/*
 * Draws the tab as a "silk" TabButton, 216 wide, and sends its tap to didClickThisBtn.
 */
import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { recharge_btn_unit } from './recharge_btn_unit';

export default prefab(recharge_btn_unit, ui => (
  <TabButton ui={ui} kind="silk" width={216} click={ui.didClickThisBtn} />
));
