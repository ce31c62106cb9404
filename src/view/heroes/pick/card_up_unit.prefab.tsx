/*
 * Draws the row that `card_up_unit` fills with a name, a suffix, stars, facts and a button that
 * the script can hide.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { StarRow } from '../../../kit/heroes/heroes';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { card_up_unit } from './card_up_unit';

/**
 * Left edge shared by the name and the facts; the icon ends before it, at 8 + 96 = 104.
 */
const LEFT = 116;

/**
 * Height 116 and `lineHeight` 36 are repeated in the script, which makes the row higher for more
 * facts; change them together.
 */
export default prefab(card_up_unit, ui => (
  <node frame="row" width={540} height={116}>
    <ItemCell bind={ui.cell} size={96} interactable={false} left={8} top={9} />
    <layout type="horizontal" align="center" spacingX={2} left={LEFT} top={18}>
      <label bind={ui.lbName} {...look.value} fontSize={28} />
      <label bind={ui.lbSuffix} {...look.value} fontSize={26} />
    </layout>
    <StarRow bind={ui.stars} size={30} width={126} left={254} top={21} />
    <rich bind={ui.rtFacts} {...look.note} fontSize={23} lineHeight={36} maxWidth={0} left={LEFT} top={64} />
    <TextButton
      node={ui.ndButton}
      role="jade"
      text="选择"
      label={ui.lbButton}
      width={136}
      height={76}
      right={10}
      centerY={0}
      click={ui.didClickBtn}
    />
  </node>
));
