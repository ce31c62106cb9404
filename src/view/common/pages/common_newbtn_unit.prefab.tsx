/*
 * Draws the unit as a plain `TabButton` that reports its clicks.
 */
import { prefab } from '../../../engine';
import { common_newbtn_unit } from './common_newbtn_unit';
import { TabButton } from './tab_button';

export default prefab(common_newbtn_unit, ui => <TabButton ui={ui} click={ui.didClickThisBtn} />);
