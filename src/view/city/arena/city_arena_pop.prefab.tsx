import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { city_arena_pop } from './city_arena_pop';
import row from './city_arena2_unit.prefab';

export default prefab(city_arena_pop, ui => (
  <Popup view={ui} title="名次奖励" height={900}>
    <label bind={ui.txtTips} top={58} {...look.note} />
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={100} bottom={160} centerX={0} />
    <node frame="row-on" width={548} height={104} bottom={40} centerX={0}>
      <label {...look.note} left={24} centerY={20} string="我的名次" />
      <label bind={ui.txtRank} left={24} centerY={-16} {...look.value} fontSize={28} />
      <ItemRow bind={ui.rewards} size={82} right={20} centerY={1} />
    </node>
  </Popup>
));
