/*
 * Lays out a bar: a row for the buttons and one inactive button to copy. The script finds the
 * light, a thin line with a diamond, and the text by the names `ndLight` and `txtName`, so these
 * must match the code.
 */
import { prefab } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { common_upbutton_unit } from './common_upbutton_unit';

const HEIGHT = 72;
const GOLD = '#e8b850';

export default prefab(common_upbutton_unit, ui => (
  <node width={696} height={HEIGHT}>
    <layout node={ui.content} type="horizontal" spacingX={4} />
    <button node={ui.ndButton} width={132} height={HEIGHT} zoom={1} active={false}>
      <node name="ndLight" left={12} right={12} bottom={8} height={4} active={false}>
        <fill {...full} color={GOLD} />
        <fill width={11} height={11} rotation={45} color={GOLD} />
      </node>
      <label name="txtName" {...look.tabOff} centerY={4} width={116} height={40} align="center" overflow="shrink" />
      <Badge id={0} />
    </button>
  </node>
));
