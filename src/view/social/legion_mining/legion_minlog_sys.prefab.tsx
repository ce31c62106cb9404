import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { legion_minlog_sys } from './legion_minlog_sys';
import row from './legion_minlog_unit.prefab';

export default prefab(legion_minlog_sys, ui => (
  <Popup view={ui} title="战报" height={900}>
    <List bind={ui.svFights} item={row} spacing={8} width={548} top={62} bottom={40} centerX={0} />
    <Empty node={ui.ndNone} picture="drum" text="尚无战报" onSilk y={40} active={false} />
  </Popup>
));
