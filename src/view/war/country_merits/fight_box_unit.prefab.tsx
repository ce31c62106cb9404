import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { fight_box_unit } from './fight_box_unit';

export default prefab(fight_box_unit, ui => (
  <button width={120} height={190} click={ui.didClickThis}>
    <node node={ui.ndGlow} frame="glow" y={44} width={200} height={200} active={false} />
    <node frame="merit-stand" y={-4} />
    <sprite bind={ui.spChest} sizeMode="custom" y={40} width={94} height={88} />
    <node node={ui.ndClaimed} frame="check-on" x={34} y={14} width={36} height={36} active={false} />
    <node node={ui.ndPoint} frame="badge" x={42} y={76} active={false} />
    <label bind={ui.txtNumber} {...look.scene} y={-76} />
  </button>
));
