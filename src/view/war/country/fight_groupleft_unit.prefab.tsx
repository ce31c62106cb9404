import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { look } from '../../../kit/text';
import { fight_groupleft_unit } from './fight_groupleft_unit';

export default prefab(fight_groupleft_unit, ui => (
  <button frame="panel-lacquer" width={200} height={88} quick click={ui.didClickThis}>
    <node frame="war-team-seat" left={10} width={56} height={56}>
      <label bind={ui.txtNumber} {...look.plate} />
    </node>
    <node node={ui.ndOpen} {...full}>
      <label bind={ui.txtState} {...look.scene} fontSize={22} x={32} y={17} />
      <ProgressBar bind={ui.hp} width={112} height={24} x={32} y={-17} />
      <node node={ui.ndRecover} x={-62} y={-18} scale={0.28} active={false} />
    </node>
    <node node={ui.ndLocked} {...full}>
      <label {...look.onDark} x={32} y={17} string="功勋宝箱" />
      <label bind={ui.txtBoxes} {...look.accent} fontSize={22} x={32} y={-15} />
    </node>
    <node node={ui.ndLight} frame="select" left={-8} right={-8} top={-8} bottom={-8} active={false} />
  </button>
));
