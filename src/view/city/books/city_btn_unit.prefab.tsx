/*
 * Draws a library tab and passes its click to didClickThisBtn.
 */
import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { city_btn_unit } from './city_btn_unit';

export default prefab(city_btn_unit, ui => <TabButton ui={ui} click={ui.didClickThisBtn} />);
