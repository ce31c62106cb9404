import { prefab } from '../../../engine';
import { main_fly_tips } from './main_fly_tips';

export default prefab(main_fly_tips, ui => (
  <node left={0} right={0} top={0} bottom={0} swallow={false}>
    <sprite node={ui.ndIcon} width={56} height={56} />
  </node>
));
