import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { BackButton } from '../../../kit/window';
import { BattleScreen } from './battle_screen';
import { fight_bat_sys } from './fight_bat_sys';

const MARK = { sizeMode: 'custom', width: 64, height: 64, top: 74 } as const;

export default prefab(fight_bat_sys, ui => (
  <BattleScreen ui={ui} plate={<node frame="war-name" top={70} centerX={0} width={236} height={72} />}>
    <sprite bind={ui.spMarks[0]} {...MARK} left={168} />
    <sprite bind={ui.spMarks[1]} {...MARK} right={168} />
    <BackButton node={ui.ndClose} left={16} top={16} click={ui.close}>
      <label {...look.scene} fontSize={22} left={88} centerY={0} string="返回攻城战" />
    </BackButton>
  </BattleScreen>
));
