import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { legion_rewardPeo_unit } from './legion_rewardPeo_unit';

export default prefab(legion_rewardPeo_unit, ui => (
  <node frame="row" width={548} height={104}>
    <sprite bind={ui.spMedal} frame="medal-1" sizeMode="custom" width={52} height={61} left={34} centerY={0} />
    <label bind={ui.lbRank} left={24} centerY={0} {...look.heading} />
    <ItemRow bind={ui.rewards} size={82} right={20} centerY={1} />
  </node>
));
