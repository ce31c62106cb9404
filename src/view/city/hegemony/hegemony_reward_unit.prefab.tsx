import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { hegemony_reward_unit } from './hegemony_reward_unit';

export default prefab(hegemony_reward_unit, ui => (
  <node frame="row" width={548} height={104}>
    <sprite bind={ui.spMedal} frame="medal-1" sizeMode="custom" width={56} height={66} left={40} centerY={0} />
    <label bind={ui.txtNum} left={24} centerY={0} width={200} height={40} overflow="shrink" {...look.name} />
    <ItemRow bind={ui.rewards} size={82} right={20} centerY={1} />
  </node>
));
