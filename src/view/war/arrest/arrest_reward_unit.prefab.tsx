import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { arrest_reward_unit } from './arrest_reward_unit';

export default prefab(arrest_reward_unit, ui => (
  <node frame="row" width={540} height={98}>
    <label
      bind={ui.txtRank}
      {...look.heading}
      fontSize={28}
      left={24}
      centerY={0}
      width={230}
      height={40}
      overflow="shrink"
    />
    <ItemRow bind={ui.rewards} size={76} right={20} centerY={0} />
  </node>
));
