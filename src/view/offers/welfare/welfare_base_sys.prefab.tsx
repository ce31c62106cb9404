import { prefab, set, use } from '../../../engine';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import { PageSwitch } from '../../page_switch';
import page from '../recharge/recharge_btn2_unit.prefab';
import { welfare_base_sys } from './welfare_base_sys';
import group from './welfare_group_unit.prefab';

export default prefab(welfare_base_sys, ui => (
  <Window view={ui} title="福利" tabbed>
    {set(ui.winFull, true)}
    {set(ui.btnTopWidth, 136)}
    {set(ui.btnWidth, 136)}
    <Panel top={186} bottom={8} centerX={0}>
      <Empty node={ui.ndEmpty} picture="table" text="通关第1关后，福利自来" onSilk active={false} />
      <node {...full}>{use(PageSwitch, { bind: ui.pages })}</node>
    </Panel>
    <List bind={ui.vwTopBtn} item={group} horizontal spacing={4} width={696} height={124} top={-12} centerX={0} />
    <List bind={ui.vwLitBtn} item={page} horizontal spacing={4} width={696} height={100} top={102} centerX={0} />
  </Window>
));
