import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { OwnPrize } from '../../../kit/people/prizes';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { hegemony_reward_sys } from './hegemony_reward_sys';
import row from './hegemony_reward_unit.prefab';

export default prefab(hegemony_reward_sys, ui => (
  <Popup view={ui} title="争霸奖励" height={1010}>
    <label top={58} {...look.note} string="每晚22点按名次发放" />
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={100} bottom={160} centerX={0} />
    <OwnPrize rank={ui.txtRank} rewards={ui.rewards} />
  </Popup>
));
