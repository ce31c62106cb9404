import { type Children, type Members, set, use } from '../../../engine';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import { PageSwitch } from '../../page_switch';
import page from '../recharge/recharge_btn2_unit.prefab';
import type { welfare_base_sys } from './welfare_base_sys';
import group from './welfare_group_unit.prefab';

interface HubFrameProps {
  ui: Members<welfare_base_sys>;
  title: string;
  /** Of each group and of each page. */
  tabWidth: number;
  /** What it says without any page. */
  empty: string;
  tabbed?: boolean;
  corner?: Children;
}

/** Over the panel, with room for the badge of the last. */
const TABS = { left: 12, width: 708 };

/** Groups hang from the title bar, and below them the pages of one stand on silk. */
export const HubFrame = ({ ui, title, tabWidth, empty, tabbed, corner }: HubFrameProps) => (
  <Window view={ui} title={title} tabbed={tabbed} corner={corner}>
    {set(ui.winFull, true)}
    {set(ui.btnTopWidth, tabWidth)}
    {set(ui.btnWidth, tabWidth)}
    <Panel top={186} bottom={tabbed ? 8 : 12} centerX={0}>
      <Empty node={ui.ndEmpty} picture="table" text={empty} onSilk active={false} />
      <node {...full}>{use(PageSwitch, { bind: ui.pages })}</node>
    </Panel>
    <List bind={ui.vwTopBtn} item={group} horizontal spacing={4} {...TABS} height={124} top={-12} />
    <List bind={ui.vwLitBtn} item={page} horizontal spacing={4} {...TABS} height={100} top={102} />
  </Window>
);
