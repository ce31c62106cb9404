import { prefab, use } from '../../../engine';
import { List } from '../../../kit/list';
import { TAB_HEIGHT } from '../../../kit/tabs';
import { RuleButton, Window } from '../../../kit/window';
import tab from '../../common/pages/common_newbtn_unit.prefab';
import { PageSwitch } from '../../page_switch';
import { banquet_base_sys } from './banquet_base_sys';

/** Above the tabs, for their badges. */
const AIR = 14;

export default prefab(banquet_base_sys, ui => (
  <Window view={ui} title="宴会厅" corner={<RuleButton click={ui.didClickRule} />}>
    <List
      bind={ui.vwTopBtn}
      item={tab}
      horizontal
      spacing={4}
      width={696}
      height={TAB_HEIGHT + 2 * AIR}
      top={10 - AIR}
      centerX={0}
    />
    <node left={0} right={0} top={86} bottom={0}>
      {use(PageSwitch, { bind: ui.pages })}
    </node>
  </Window>
));
