import { prefab } from '../../../engine';
import { RewardRow } from '../../../kit/offers/reward';
import { look } from '../../../kit/text';
import { endless_reward2_unit } from './endless_reward2_unit';

export default prefab(endless_reward2_unit, ui => (
  <node width={664} height={152}>
    <RewardRow bind={ui.row} click={ui.didClickClaim} height={152}>
      <layout node={ui.ndTitle} type="horizontal" align="center" spacingX={10} left={24} top={8}>
        <label bind={ui.lbFloor} {...look.heading} fontSize={28} />
        <label bind={ui.lbCount} {...look.value} />
      </layout>
      <label node={ui.ndWaiting} right={58} centerY={0} {...look.note} string="未达成" />
    </RewardRow>
  </node>
));
