import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { world_log_sys } from './world_log_sys';
import row from './world_log_unit.prefab';

const WIDTH = 548;
/** Of three entries and a half. */
const MOST = 468;

export default prefab(world_log_sys, ui => (
  <Popup view={ui} title="巡行日志">
    <node width={WIDTH} height={200}>
      <FramedScene picture="scene/patrol-view" width={WIDTH} height={190} top={0} centerX={0} />
    </node>
    <List bind={ui.svLog} item={row} spacing={8} width={WIDTH} height={MOST} maxHeight={MOST} />
    <node node={ui.ndEmpty} width={WIDTH} height={340} active={false}>
      <Empty picture="goose" text="尚无记事" onSilk y={30} />
    </node>
  </Popup>
));
