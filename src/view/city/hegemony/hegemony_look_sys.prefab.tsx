import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { hegemony_look_sys } from './hegemony_look_sys';
import row from './hegemony_look_unit.prefab';

export default prefab(hegemony_look_sys, ui => (
  <Popup view={ui} title="争霸战报" height={900}>
    <List bind={ui.vexaScoll} item={row} width={548} spacing={10} top={66} bottom={40} centerX={0} />
    <Empty node={ui.ndNone} picture="drum" text="尚无战报" onSilk y={40} active={false} />
  </Popup>
));
