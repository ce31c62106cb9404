import { prefab, use } from '../../../engine';
import { List } from '../../../kit/list';
import { TAB_HEIGHT } from '../../../kit/tabs';
import { RuleButton, Window } from '../../../kit/window';
import common_newbtn_unit from '../../common/pages/common_newbtn_unit.prefab';
import { PageSwitch } from '../../page_switch';
import { card_base_sys } from './card_base_sys';
import { HeroStrip } from './strip';

/** Pages cover the lower edge of the tabs. */
const TABS = { left: 22, top: 188, width: 686, height: TAB_HEIGHT };
const PAGE_TOP = 252;

export default prefab(card_base_sys, ui => (
  <Window view={ui} title="" titleLabel={ui.lbTitle} corner={<RuleButton click={ui.didClickRule} />}>
    <HeroStrip bind={ui.strip} picked={ui.pick} />
    <List bind={ui.svTabs} item={common_newbtn_unit} horizontal spacing={4} {...TABS} />
    <node left={0} right={0} top={PAGE_TOP} bottom={0}>
      {use(PageSwitch, { bind: ui.pages })}
    </node>
  </Window>
));
