/*
 * Gives one prize a cell of 124 by 136, with the icon raised by 18 to leave room below for its
 * name.
 */
import { prefab } from '../../../engine';
import { ItemCell } from '../../../kit/things/item';
import { abacus_reward_unit } from './abacus_reward_unit';

export default prefab(abacus_reward_unit, ui => (
  <node width={124} height={136}>
    <ItemCell bind={ui.cell} size={92} named nameWidth={122} y={18} />
  </node>
));
