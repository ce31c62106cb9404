import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { flag_tab_unit } from './flag_tab_unit';

export default prefab(flag_tab_unit, ui => (
  <TabButton ui={ui} indent={36} click={ui.didClickThisBtn}>
    <sprite bind={ui.spFlag} sizeMode="custom" left={18} centerY={-2} width={32} height={48} />
  </TabButton>
));
