import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import build_speedup_unit from '../../city/buildings/build_speedup_unit.prefab';
import { adviser_item_sys } from './adviser_item_sys';

export default prefab(adviser_item_sys, ui => (
  <Popup view={ui} title="特殊道具">
    <List bind={ui.svItems} item={build_speedup_unit} width={540} height={392} maxHeight={392} spacing={10} />
    <TextButton text="使用" width={280} height={92} click={ui.didClickUseItem} />
  </Popup>
));
