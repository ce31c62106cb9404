import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { flag_up_sys } from './flag_up_sys';
import item from './flag_up_unit.prefab';

export default prefab(flag_up_sys, ui => (
  <Popup view={ui} title="技能道具" height={640}>
    <List bind={ui.svItems} item={item} width={564} top={60} bottom={36} centerX={0} spacing={8} />
    <Empty node={ui.ndEmpty} picture="table" text="没有其他技能道具，军团商店有售" onSilk size={0.9} />
  </Popup>
));
