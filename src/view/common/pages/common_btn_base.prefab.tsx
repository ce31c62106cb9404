/*
 * Draws a tab of kind `button` that hands clicks to `didClickThisBtn`.
 */
import { prefab } from '../../../engine';
import { common_btn_base } from './common_btn_base';
import { TabButton } from './tab_button';

export default prefab(common_btn_base, ui => (
  <TabButton ui={ui} kind="button" width={134} click={ui.didClickThisBtn} />
));
