import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { Window } from '../../../kit/window';
import troop from './corp_item_unit.prefab';
import { corp_revision_sys } from './corp_revision_sys';

export default prefab(corp_revision_sys, ui => (
  <Window view={ui} title="编队">
    <Panel top={8} height={368} centerX={0}>
      <List bind={ui.svSlots} item={troop} horizontal spacing={8} width={664} height={368} centerX={0} centerY={0} />
    </Panel>
    <FramedScene picture="scene/tents" width={688} height={0} top={384} centerX={0} />
    <Panel top={384} bottom={116} centerX={0} hills>
      <List
        bind={ui.svTroops}
        item={troop}
        columns={4}
        spacing={[8, -4]}
        width={664}
        top={12}
        bottom={12}
        centerX={0}
      />
      <Empty node={ui.ndEmpty} picture="table" text="还没有兵种，去招募一支吧" onSilk />
    </Panel>
    <TextButton text="保存" width={306} height={92} bottom={12} centerX={0} click={ui.didClickSave} />
  </Window>
));
