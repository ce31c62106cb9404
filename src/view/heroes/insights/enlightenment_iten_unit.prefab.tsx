import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { look } from '../../../kit/text';
import { enlightenment_iten_unit } from './enlightenment_iten_unit';

const SIZE = 76;

export default prefab(enlightenment_iten_unit, ui => (
  <Press width={SIZE} height={120} click={ui.didClick}>
    <node y={14} width={SIZE} height={SIZE}>
      <node node={ui.ndLight} frame="glow" width={112} height={112} active={false} />
      <sprite bind={ui.spPicture} sizeMode="custom" width={SIZE} height={SIZE} />
      <node node={ui.ndLock} frame="slot-lock" y={-30} scale={0.8} active={false} />
    </node>
    <label bind={ui.lbRank} {...look.scene} fontSize={22} y={-42} />
  </Press>
));
