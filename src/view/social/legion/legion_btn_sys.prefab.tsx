import { prefab, set, use } from '../../../engine';
import { full } from '../../../kit/full';
import tabs from '../../common/pages/common_button_unit.prefab';
import { PageSwitch } from '../../page_switch';
import { TABS } from '../legions/page_land';
import { legion_btn_sys } from './legion_btn_sys';

export default prefab(legion_btn_sys, ui => (
  <node {...full}>
    {set(ui.pfTabs, tabs)}
    <node left={0} right={0} top={TABS} bottom={0}>
      {use(PageSwitch, { bind: ui.pages })}
    </node>
    <node node={ui.ndTabs} width={696} height={76} top={12} centerX={0} />
  </node>
));
