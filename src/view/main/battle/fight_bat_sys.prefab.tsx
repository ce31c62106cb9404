import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { BattleScreen } from './battle_screen';
import { fight_bat_sys } from './fight_bat_sys';

const MARK = { sizeMode: 'custom', width: 64, height: 64, top: 74 } as const;

export default prefab(fight_bat_sys, ui => (
  <BattleScreen ui={ui} plate={<node frame="war-name" top={70} centerX={0} width={236} height={72} />}>
    <sprite bind={ui.spMarks[0]} {...MARK} left={168} />
    <sprite bind={ui.spMarks[1]} {...MARK} right={168} />
    <button node={ui.ndClose} frame="btn-round" left={16} top={16} width={80} height={80} quick click={ui.close}>
      <node frame="ico-arrow" x={-3} y={3} scale={[-0.8, 0.8]} />
      <label {...look.scene} fontSize={22} left={88} centerY={0} string="返回攻城战" />
    </button>
  </BattleScreen>
));
