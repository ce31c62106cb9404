import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { hegemony_reward_sys } from './hegemony_reward_sys';
import row from './hegemony_reward_unit.prefab';

export default prefab(hegemony_reward_sys, ui => (
  <Popup view={ui} title="争霸奖励" height={1010}>
    <label top={58} {...look.note} string="每晚22点按名次发放" />
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={100} bottom={160} centerX={0} />
    <node frame="row-on" width={548} height={104} bottom={40} centerX={0}>
      <label {...look.note} left={24} centerY={20} string="我的名次" />
      <label bind={ui.txtRank} left={24} centerY={-16} {...look.value} fontSize={28} />
      <ItemRow bind={ui.rewards} size={82} right={20} centerY={1} />
    </node>
  </Popup>
));
