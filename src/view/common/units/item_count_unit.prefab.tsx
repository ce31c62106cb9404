/*
 * A column with the template line in it. The label must stay beside the rich text, because the
 * unit looks for it from the text's parent.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { item_count_unit } from './item_count_unit';

export default prefab(item_count_unit, ui => (
  <layout type="vertical" spacingY={4}>
    <node node={ui.ndReward} width={280} height={36}>
      <rich name="rtName" left={0} {...look.value} />
      <label name="txtCount" right={0} {...look.value} />
    </node>
  </layout>
));
