import { prefab } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { TAB_HEIGHT } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { common_button_unit } from './common_button_unit';

export default prefab(common_button_unit, ui => (
  <node width={696} height={TAB_HEIGHT}>
    <layout node={ui.content} type="horizontal" spacingX={4} />
    <button node={ui.ndButton} frame="tab-off" width={132} height={TAB_HEIGHT} zoom={1} active={false}>
      <node frame="tab-on" left={0} right={0} top={0} bottom={0} active={false} />
      <label name="txtName" {...look.tabOff} centerY={-4} width={116} height={40} align="center" overflow="shrink" />
      <Badge id={0} />
    </button>
  </node>
));
