import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ClaimButton } from '../../../kit/offers/claim';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { battle_reward_unit } from './battle_reward_unit';

const BUTTON = { right: 14, centerY: -4, width: 150 };

export default prefab(battle_reward_unit, ui => (
  <node frame="row" width={548} height={154}>
    <layout type="horizontal" align="center" spacingX={10} left={18} top={12}>
      <label bind={ui.txtMissionNum} {...look.name} fontSize={26} />
      <rich bind={ui.rtMissionPro} {...look.note} bold />
    </layout>
    <ItemRow bind={ui.vwShowItem} size={88} left={18} bottom={12} />
    <ClaimButton node={ui.ndGet} {...BUTTON} click={ui.didClickGet} />
    <TextButton node={ui.ndGo} text="前往" role="silk" {...BUTTON} click={ui.didClickGo} />
    <layout node={ui.ndTaken} type="horizontal" align="center" spacingX={6} right={36} centerY={-4}>
      <node frame="check-on" width={36} height={36} />
      <label {...look.note} string="已领" />
    </layout>
  </node>
));
