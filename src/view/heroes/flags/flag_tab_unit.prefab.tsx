import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { flag_tab_unit } from './flag_tab_unit';

export default prefab(flag_tab_unit, ui => (
  <TabButton ui={ui} click={ui.didClickThisBtn}>
    <sprite bind={ui.spFlag} sizeMode="custom" left={9} centerY={-2} width={28} height={42} />
  </TabButton>
));
