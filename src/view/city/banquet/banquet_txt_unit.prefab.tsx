/*
 * One line of rich text for a guest, used both at an open banquet and in the log.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { banquet_txt_unit } from './banquet_txt_unit';

export default prefab(banquet_txt_unit, ui => (
  <node width={640} height={37}>
    <rich bind={ui.rtLog} left={0} centerY={0} {...look.body} fontSize={22} lineHeight={36} maxWidth={0} />
  </node>
));
