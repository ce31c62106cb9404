import { prefab, set } from '../../engine';
import { look } from '../kit/text';
import { entity_newPlayer } from './entity_newPlayer';
import { Shadow } from './shadow';

const BAR = 140;
const RIM = 4;
const FULL = BAR - 2 * RIM;

export default prefab(entity_newPlayer, ui => (
  <node>
    {set(ui._bloodWidth, FULL)}
    <Shadow />
    <node node={ui.ndTopInfo}>
      <label bind={ui.txtTopJobName} y={184} {...look.scene} fontSize={22} />
    </node>
    <node node={ui.ndSideInfo} y={70}>
      <label bind={ui.txtSideLvName} y={54} {...look.scene} fontSize={22} />
      <node>
        <label bind={ui.txtSideJobName} y={28} {...look.scene} fontSize={22} />
        <sprite node={ui.ndSideMain} frame="ico-star" x={-BAR / 2} y={28} width={26} height={26} />
      </node>
      <node frame="bar" y={-20} width={2 * BAR} height={28} scale={0.5}>
        <node node={ui.ndEnergy} frame="bar-gold" anchor={[0, 0.5]} x={RIM - BAR} width={2 * (BAR - RIM)} height={20} />
      </node>
      <layout node={ui.ndTopLay} type="horizontal" y={80} scale={0.8} />
      <layout node={ui.ndBotLay} type="horizontal" y={-40} scale={0.8} />
    </node>
    <node node={ui.ndBlood} frame="bar" width={BAR} height={28}>
      <sprite node={ui.ndSideBlood} bind={ui.spBlood} anchor={[0, 0.5]} x={RIM - BAR / 2} width={FULL} height={20} />
      <label bind={ui.txtBlood} y={1} {...look.count} outline={null} />
    </node>
    <node node={ui.ndTitle} y={240} active={false} />
  </node>
));
