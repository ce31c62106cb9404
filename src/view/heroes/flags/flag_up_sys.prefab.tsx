import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { flag_up_sys } from './flag_up_sys';
import item from './flag_up_unit.prefab';

/** Five rows. */
const HEIGHT = 792;

export default prefab(flag_up_sys, ui => (
  <Popup view={ui} title="技能道具">
    <List bind={ui.svItems} item={item} width={564} height={HEIGHT} maxHeight={HEIGHT} spacing={8} />
    <node node={ui.ndEmpty} width={564} height={360}>
      <Empty picture="table" text="没有其他技能道具，军团商店有售" onSilk size={0.9} y={40} />
    </node>
  </Popup>
));
