import { type Children, type Members, set, use } from '../../../engine';
import { Countdown } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { Strip, TAB_HEIGHT } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { HEADER, Window } from '../../../kit/window';
import words from '../../common/pages/common_topbtn_unit.prefab';
import { PageRules } from '../../common/pages/page_rules';
import { PageSwitch } from '../../page_switch';
import tab from './activity_tab_unit.prefab';
import type { common_actlist_base } from './common_actlist_base';

interface ActivityWindowProps {
  ui: Members<common_actlist_base>;
  /** The tabs, from the title bar; the pages begin where they end. */
  tabsTop: number;
  tabsHeight: number;
  children?: Children;
}

/** In the title bar, between the way back and the title. */
const TimeLeft = ({ ui }: Pick<ActivityWindowProps, 'ui'>) => (
  <node node={ui.ndTime} left={88} width={120} top={14} height={60} active={false}>
    <label {...look.onDark} fontSize={20} top={0} centerX={0} string="剩余" />
    <Countdown
      bind={ui.time}
      {...look.accent}
      fontSize={20}
      top={28}
      centerX={0}
      width={120}
      height={28}
      align="center"
      overflow="shrink"
    />
  </node>
);

/** A screen of activities. Its children lie behind the tabs and pages. */
const ActivityWindow = ({ ui, tabsTop, tabsHeight, children }: ActivityWindowProps) => (
  <node {...full}>
    {set(ui.winFull, true)}
    <Window view={ui} title="" titleLabel={ui.lbTitle} corner={[<PageRules pages={ui.pages} />, <TimeLeft ui={ui} />]}>
      {children}
      <node left={0} right={0} top={tabsTop + tabsHeight} bottom={0}>
        <Empty node={ui.ndEmpty} picture="drum" text="活动已结束" active={false} />
        <node {...full}>{use(PageSwitch, { bind: ui.pages })}</node>
      </node>
      <Strip bind={ui.strip} content={ui.ndTabs} height={tabsHeight} top={tabsTop} centerX={0} />
    </Window>
  </node>
);

/** Below the title bar. */
const CONTENT = 1280 - HEADER;
const WEEKEND = { tabsTop: 14, tabsHeight: TAB_HEIGHT };
const MONTH = { tabsTop: -6, tabsHeight: 112 };
/** What their tabs leave to pages, in a window as high as the canvas. */
export const [WEEKEND_PAGE, MONTH_PAGE] = [WEEKEND, MONTH].map(tabs => CONTENT - tabs.tabsTop - tabs.tabsHeight);

/** Tabs of words. */
export const WeekendWindow = ({ ui, children }: Pick<ActivityWindowProps, 'ui' | 'children'>) => (
  <ActivityWindow ui={ui} {...WEEKEND}>
    {set(ui.pfbTab, words)}
    {children}
  </ActivityWindow>
);

/** Such tabs hang from the title bar, with the picture of their activity. */
export const MonthWindow = ({ ui }: Pick<ActivityWindowProps, 'ui'>) => (
  <ActivityWindow ui={ui} {...MONTH}>
    {set(ui.pfbTab, tab)}
    {set(ui.btnWidth, 136)}
  </ActivityWindow>
);
