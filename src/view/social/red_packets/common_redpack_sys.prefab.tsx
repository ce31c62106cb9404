import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { Vista } from '../../../kit/scenery/landscape';
import { TabBar } from '../../../kit/tabs';
import { Window } from '../../../kit/window';
import { common_redpack_sys } from './common_redpack_sys';
import packet from './common_redpack_unit.prefab';

export default prefab(common_redpack_sys, ui => (
  <Window view={ui} title="红包">
    <Vista picture="scene/money-tree" height={520} />
    <Panel top={546} bottom={12} centerX={0} hills>
      <Empty node={ui.ndEmpty} picture="table" text="暂无红包" onSilk active={false} />
      <List
        bind={ui.svPackets}
        item={packet}
        columns={3}
        spacing={[16, 0]}
        width={664}
        top={8}
        bottom={12}
        centerX={0}
      />
    </Panel>
    <TabBar bind={ui.tabs} tabs={['天下', '军团']} choose={ui.didChoose} left={12} top={474} />
  </Window>
));
