import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Window } from '../../../kit/window';
import { fight_log_sys } from './fight_log_sys';
import row from './fight_log_unit.prefab';

const LIST = { width: 672, spacing: 8, top: 70, bottom: 14, centerX: 0 };

export default prefab(fight_log_sys, ui => (
  <Window view={ui} title="太守战报">
    <Panel heading="胜" top={16} height={562} centerX={0}>
      <List bind={ui.svWin} item={row} {...LIST} />
      <Empty node={ui.ndNone[0]} picture="drum" text="暂无战报" onSilk size={0.8} active={false} />
    </Panel>
    <Panel heading="败" top={600} bottom={20} centerX={0}>
      <List bind={ui.svFail} item={row} {...LIST} />
      <Empty node={ui.ndNone[1]} picture="drum" text="暂无战报" onSilk size={0.8} active={false} />
    </Panel>
  </Window>
));
