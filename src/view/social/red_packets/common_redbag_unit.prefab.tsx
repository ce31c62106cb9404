import { prefab } from '../../../engine';
import { common_redbag_unit } from './common_redbag_unit';

export default prefab(common_redbag_unit, ui => (
  <node width={120} height={126} right={8} bottom={334}>
    <button node={ui.ndPacket} frame="packet-bag" active={false} click={ui.didClick} />
  </node>
));
