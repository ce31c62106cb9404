import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Window } from '../../../kit/window';
import { fight_log_sys } from './fight_log_sys';
import row from './fight_log_unit.prefab';

export default prefab(fight_log_sys, ui => (
  <Window view={ui} title="太守战报">
    <FramedScene picture="scene/siege-walls" width={688} height={222} top={16} centerX={0} />
    <Panel top={252} bottom={20} centerX={0}>
      <List bind={ui.svLog} item={row} width={672} spacing={8} top={16} bottom={14} centerX={0} />
      <Empty node={ui.ndNone} picture="drum" text="暂无战报" onSilk active={false} />
    </Panel>
  </Window>
));
