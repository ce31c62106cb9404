/*
 * Lays out a task row: name, description and rewards on the left, and on the right one place
 * shared by the claim button, the state text and the stamp. They overlap on purpose, because
 * halloween_task_unit shows one of them according to the status. The frame stays outside ndTexts,
 * so fading the texts leaves its opacity alone.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { halloween_task_unit } from './halloween_task_unit';

export default prefab(halloween_task_unit, ui => (
  <node width={696} height={178}>
    <sprite bind={ui.spFrame} frame="festival-row-1" {...full} />
    <node node={ui.ndTexts} {...full}>
      <label bind={ui.lbName} left={26} top={8} {...look.plate} fontSize={27} />
      <rich bind={ui.rtTask} left={24} top={56} {...look.body} fontSize={24} />
      <ItemRow bind={ui.items} size={70} spacingX={8} left={24} bottom={14} />
    </node>
    <TextButton node={ui.ndClaim} text="领取" width={168} height={78} right={18} top={70} click={ui.didClickClaim} />
    <node right={18} top={70} width={168} height={78}>
      <label bind={ui.lbState} {...look.note} />
      <Stamp node={ui.ndGot} kind="got" />
    </node>
  </node>
));
