import { prefab } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { full } from '../../../kit/full';
import { Strip, TAB_HEIGHT } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { common_button_unit } from './common_button_unit';

export default prefab(common_button_unit, ui => (
  <node width={696} height={TAB_HEIGHT}>
    <Strip bind={ui.strip} content={ui.content} />
    <button node={ui.ndButton} frame="tab-off" width={105} height={TAB_HEIGHT} zoom={1} active={false}>
      <node frame="tab-on" {...full} active={false} />
      <label
        name="txtName"
        {...look.tabOff}
        centerY={-4}
        left={6}
        right={6}
        height={40}
        align="center"
        overflow="shrink"
      />
      <Badge id={0} />
    </button>
  </node>
));
