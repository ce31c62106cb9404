import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { world_log_unit } from './world_log_unit';

export default prefab(world_log_unit, ui => (
  <node width={540} height={120}>
    <rich bind={ui.rtLine} {...look.body} fontSize={24} lineHeight={34} maxWidth={528} top={0} left={6} />
    <node frame="rule" left={0} right={0} bottom={6} height={20} />
  </node>
));
