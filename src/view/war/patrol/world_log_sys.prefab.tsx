import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { world_log_sys } from './world_log_sys';
import row from './world_log_unit.prefab';

export default prefab(world_log_sys, ui => (
  <Popup view={ui} title="巡行日志" height={700}>
    <List bind={ui.svLog} item={row} spacing={8} width={548} top={56} bottom={36} centerX={0} />
    <Empty node={ui.ndEmpty} picture="goose" text="尚无记事" onSilk active={false} />
  </Popup>
));
