import { prefab, use } from '../../../engine';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { Panel } from '../../../kit/panel';
import { Vista } from '../../../kit/scenery/landscape';
import { TabBar } from '../../../kit/tabs';
import { RuleButton, Window } from '../../../kit/window';
import { PageSwitch } from '../../page_switch';
import { endless_trial_sys } from './endless_trial_sys';
import { SkyWay } from './way';

const FLOOR_REWARDS = 20_018;

export default prefab(endless_trial_sys, ui => (
  <node {...full}>
    <Window view={ui} title="无尽试炼" corner={<RuleButton click={ui.didClickRule} />}>
      <TabBar
        bind={ui.tabs}
        tabs={['挑战', '排行', '奖励']}
        badges={[0, 0, FLOOR_REWARDS]}
        choose={ui.showPage}
        width={346}
        left={16}
        top={258}
      />
      <TimeRibbon bind={ui.time} right={10} top={266} />
      <Panel width={692} top={332} bottom={14} centerX={0}>
        <node {...full}>{use(PageSwitch, { bind: ui.pages })}</node>
      </Panel>
    </Window>
    <node height={250} left={0} right={0} top={92}>
      <Vista picture="scene/skyway" height={250} />
      <SkyWay />
    </node>
  </node>
));
