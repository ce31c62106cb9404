/*
 * Puts the page's icon on a festival tab of 136 by 112, the size that the strip of
 * halloween_base_sys reserves.
 */
import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { festival_tab_unit } from './festival_tab_unit';

export default prefab(festival_tab_unit, ui => (
  <TabButton ui={ui} kind="festival" width={136} height={112} click={ui.didClickThisBtn}>
    <sprite bind={ui.spIcon} sizeMode="custom" y={14} width={58} height={58} />
  </TabButton>
));
