import { prefab } from '../../../engine';
import { ENOUGH, look } from '../../../kit/text';
import { fight_reward_unit } from './fight_reward_unit';

export default prefab(fight_reward_unit, ui => (
  <node frame="row" width={660} height={96}>
    <node frame="btn-round" left={14} width={80} height={80} centerY={1}>
      <sprite bind={ui.spIcon} sizeMode="custom" y={2} width={48} height={48} />
    </node>
    <label
      bind={ui.txtName}
      {...look.name}
      fontSize={26}
      left={114}
      width={530}
      height={36}
      overflow="shrink"
      top={12}
    />
    <label bind={ui.txtEarned} {...look.value} color={ENOUGH} left={114} top={52} />
  </node>
));
