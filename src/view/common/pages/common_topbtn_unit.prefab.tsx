/*
 * Uses `TabButton` with its defaults and passes clicks to `didClickThisBtn`.
 */
import { prefab } from '../../../engine';
import { common_topbtn_unit } from './common_topbtn_unit';
import { TabButton } from './tab_button';

export default prefab(common_topbtn_unit, ui => <TabButton ui={ui} click={ui.didClickThisBtn} />);
