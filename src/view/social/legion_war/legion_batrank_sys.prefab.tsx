import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { PartBar } from '../../common/pages/part_bar';
import { legion_batrank_sys } from './legion_batrank_sys';
import row from './legion_batrank_unit.prefab';

export default prefab(legion_batrank_sys, ui => (
  <Popup view={ui} title="军团战排行" height={1010}>
    <PartBar bind={ui.tabs} width={546} top={62} centerX={0} />
    <List bind={ui.svRanks} item={row} width={548} spacing={10} top={148} bottom={40} centerX={0} />
    <Empty node={ui.ndNone} picture="drum" text="尚无人上榜" onSilk active={false} />
  </Popup>
));
