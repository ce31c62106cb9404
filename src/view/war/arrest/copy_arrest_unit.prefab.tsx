import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { look, SHORT } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { copy_arrest_unit } from './copy_arrest_unit';

const button = { width: 140, height: 80, right: 14 };
const line = { left: 182, top: 98, height: 36 };

export default prefab(copy_arrest_unit, ui => (
  <node width={696} height={214}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <node frame="wanted" left={14} top={11} width={148} height={192}>
      <sprite bind={ui.spHead} frame="boss-bandit-head" sizeMode="custom" y={-2} width={112} height={112} />
    </node>
    <label bind={ui.txtName} {...look.value} fontSize={29} left={174} top={12} />
    <ProgressBar bind={ui.blood} role="red" left={182} top={56} width={344} height={34} />
    <layout node={ui.ndTop} type="horizontal" align="center" spacingX={8} {...line}>
      <node frame="medal-1" width={30} height={35} />
      <rich bind={ui.rtTopName} {...look.value} color="#1d78b8" />
      <label bind={ui.txtTopShare} {...look.value} color={SHORT} />
      <label bind={ui.txtPeople} {...look.note} fontSize={22} />
    </layout>
    <layout node={ui.ndRevive} type="horizontal" align="center" {...line}>
      <label bind={ui.txtRevive} {...look.note} />
      <label bind={ui.txtReviveTime} {...look.value} color={SHORT} />
    </layout>
    <ItemRow bind={ui.rewards} size={66} spacingX={8} left={182} top={138} />
    <TextButton node={ui.ndFight} role="jade" text="缉拿" {...button} top={18} click={ui.didClickChaBtn} />
    <TextButton
      node={ui.ndFightOff}
      role="off"
      interactable
      text="缉拿"
      {...button}
      top={18}
      click={ui.didClickChaBtn}
    />
    <node right={14} top={20} width={140} height={80}>
      <label bind={ui.txtLevel} {...look.value} align="center" />
    </node>
    <TextButton role="silk" text="奖励" {...button} bottom={16} click={ui.didClickLookReward} />
  </node>
));
