import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { CrossedSwords } from '../../../kit/scenery/swords';
import { battle_load_sys } from './battle_load_sys';

const GOLD = '#e8b850';
/** Wide and high enough for its slanting edges to leave the screen, also a long one. */
const CURTAIN = { width: 1500, height: 1900, slant: 12 };

export default prefab(battle_load_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <node node={ui.ndEmemyCome} {...full} scale={[1, 0]}>
      <node frame="banner/enemy" y={40} />
    </node>
    <node node={ui.ndBlack} width={CURTAIN.width + 400} height={1280} active={false}>
      <fill width={CURTAIN.width} height={CURTAIN.height} rotation={CURTAIN.slant} color="#0f2440" />
      <fill x={-CURTAIN.width / 2} width={10} height={CURTAIN.height} rotation={CURTAIN.slant} color={GOLD} />
      <fill x={CURTAIN.width / 2} width={10} height={CURTAIN.height} rotation={CURTAIN.slant} color={GOLD} />
      <CrossedSwords scale={1.3} />
    </node>
  </node>
));
