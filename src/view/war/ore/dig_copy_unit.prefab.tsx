/*
 * Draws the card of one ore kind: picture, name and two lines of thing and count. The index of
 * each line is its slot in the label arrays, which initData of dig_copy_unit walks through in
 * step.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { dig_copy_unit } from './dig_copy_unit';

export default prefab(dig_copy_unit, ui => (
  <node width={168} height={216}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <sprite bind={ui.spHeap} frame="ore-heap-1" sizeMode="custom" width={110} height={76} top={20} centerX={0} />
    <label bind={ui.txtName} {...look.value} top={102} centerX={0} />
    {[140, 172].map((top, place) => (
      <>
        <label bind={ui.txtThings[place]} {...look.note} fontSize={22} left={14} top={top} />
        <label bind={ui.txtCounts[place]} {...look.value} fontSize={22} right={14} top={top} />
      </>
    ))}
  </node>
));
