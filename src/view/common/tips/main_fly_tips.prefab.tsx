import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { main_fly_tips } from './main_fly_tips';

export default prefab(main_fly_tips, ui => (
  <node {...full} swallow={false}>
    <sprite node={ui.ndIcon} width={56} height={56} />
  </node>
));
