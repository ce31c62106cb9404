/*
 * The column `content` starts empty. `ndReward` stands outside it as the template to clone, so it
 * never counts among the lines.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { common_reward_unit } from './common_reward_unit';

export default prefab(common_reward_unit, ui => (
  <node width={300} height={160}>
    <layout node={ui.content} type="vertical" spacingY={4} />
    <node node={ui.ndReward} width={280} height={36}>
      <rich name="rtName" left={0} {...look.value} />
      <label name="txtCount" right={0} {...look.value} />
    </node>
  </node>
));
