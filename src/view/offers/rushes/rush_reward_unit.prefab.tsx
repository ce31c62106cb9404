import { prefab } from '../../../engine';
import { RewardRow } from '../../../kit/offers/reward';
import { look } from '../../../kit/text';
import { rush_reward_unit } from './rush_reward_unit';

export default prefab(rush_reward_unit, ui => (
  <node width={664} height={146}>
    <RewardRow bind={ui.row} click={ui.didClickClaim} height={146}>
      <layout node={ui.ndTitle} type="horizontal" align="center" spacingX={8} left={20} top={8}>
        <label bind={ui.lbTitle} {...look.value} />
        <label bind={ui.lbCount} {...look.value} />
      </layout>
    </RewardRow>
  </node>
));
