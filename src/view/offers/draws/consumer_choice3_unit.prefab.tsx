/*
 * Lays out a tier: its name, how many are picked, and its prizes. The height of 180 is that of one
 * row, 54 and 126; the width of 526 holds five cells of 105.
 */
import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { look } from '../../../kit/text';
import option from './consumer_choice2_unit.prefab';
import { consumer_choice3_unit } from './consumer_choice3_unit';

export default prefab(consumer_choice3_unit, ui => (
  <node frame="row" width={540} height={180}>
    <label bind={ui.lbName} left={20} top={6} {...look.heading} fontSize={27} />
    <label bind={ui.lbPicked} right={18} top={8} {...look.value} fontSize={28} />
    <Few bind={ui.vwOptions} item={option} width={526} left={8} top={46} />
  </node>
));
