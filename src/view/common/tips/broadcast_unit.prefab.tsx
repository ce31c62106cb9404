import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { broadcast_unit } from './broadcast_unit';

export default prefab(broadcast_unit, ui => (
  <node frame="tips" width={720} height={56}>
    <node node={ui.ndWindow} width={560} height={56} clips>
      <rich bind={ui.rtText} anchor={[0, 0.5]} {...look.scene} />
    </node>
  </node>
));
