/*
 * Lays out the tab of a page: the shared tab button without a picture, 80 high.
 */
import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { welfare_page_unit } from './welfare_page_unit';

export default prefab(welfare_page_unit, ui => (
  <TabButton ui={ui} kind="page" width={136} height={80} click={ui.didClickThisBtn} />
));
