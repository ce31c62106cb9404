import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { ItemRow } from '../../../kit/things/item';
import { arrest_reward_sys } from './arrest_reward_sys';
import row from './arrest_reward_unit.prefab';

export default prefab(arrest_reward_sys, ui => (
  <Popup view={ui} title="讨伐奖励" height={790}>
    <Heading text="击败后按伤害排名" width={540} top={62} />
    <List bind={ui.svRanks} item={row} spacing={8} width={548} height={440} top={110} centerX={0} />
    <Heading text="每次出战" width={540} top={570} />
    <ItemRow bind={ui.rewards} size={100} named top={618} centerX={0} />
  </Popup>
));
