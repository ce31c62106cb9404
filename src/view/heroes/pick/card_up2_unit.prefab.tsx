/*
 * Draws the row that `card_up2_unit` fills: an icon that takes no clicks, a name, attributes in
 * two columns and a button. The button hands its click to `didClickBtn`, which leads on to the
 * row's own `choose`.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { Attributes } from '../../../kit/values/attributes';
import { card_up2_unit } from './card_up2_unit';

export default prefab(card_up2_unit, ui => (
  <node frame="row" width={540} height={116}>
    <ItemCell bind={ui.cell} size={96} interactable={false} left={8} top={9} />
    <label bind={ui.lbName} {...look.value} fontSize={28} left={116} top={14} />
    <Attributes bind={ui.attributes} role="plain" columns={2} width={270} left={112} top={56} />
    <TextButton role="jade" text="选择" width={136} height={76} right={10} centerY={0} click={ui.didClickBtn} />
  </node>
));
