/*
 * Draws one thing to choose, the whole row being the button: its cell, name and number owned, a
 * line on what it does, and the tick. The frame given here is for a row not chosen; setSelect
 * swaps it.
 */
import { prefab } from '../../../engine';
import { Tick } from '../../../kit/controls/check';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { build_speedup_unit } from './build_speedup_unit';

export default prefab(build_speedup_unit, ui => (
  <button width={540} height={124} zoom={1} click={ui.didClickThisBtn}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <ItemCell bind={ui.cell} size={102} left={11} centerY={1} />
    <layout type="horizontal" align="center" spacingX={10} left={134} centerY={22}>
      <label bind={ui.txtName} {...look.name} fontSize={26} />
      <label bind={ui.txtCount} {...look.value} />
    </layout>
    <label bind={ui.txtTime} left={134} centerY={-20} {...look.body} fontSize={24} />
    <Tick tick={ui.ndSelect} size={46} right={26} centerY={0} />
  </button>
));
