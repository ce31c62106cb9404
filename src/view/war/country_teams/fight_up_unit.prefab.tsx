/*
 * Draws one hero to choose: icon, name, level, stars and a button. The icon takes no clicks, so
 * choosing goes through the button.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { StarRow } from '../../../kit/heroes/heroes';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { fight_up_unit } from './fight_up_unit';

/**
 * The name starts 14 further left, at 102, because the script puts it in 【】.
 */
const LEFT = 116;

export default prefab(fight_up_unit, ui => (
  <node frame="row" width={540} height={116}>
    <ItemCell bind={ui.cell} size={96} interactable={false} left={8} top={9} />
    <label bind={ui.txtName} {...look.value} fontSize={28} left={LEFT - 14} top={18} />
    <label bind={ui.txtLevel} {...look.note} left={LEFT} top={66} />
    <StarRow bind={ui.stars} size={28} width={130} left={244} top={66} />
    <TextButton text="选择" role="jade" width={136} height={76} right={10} centerY={0} click={ui.didClickThis} />
  </node>
));
