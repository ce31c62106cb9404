/*
 * Draws a small square that holds either an item or a plus on the same spot;
 * hallween_keepcharging3_unit shows the plus while the choice has no id.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { ItemCell } from '../../../kit/things/item';
import { hallween_keepcharging3_unit } from './hallween_keepcharging3_unit';

const SIZE = 90;

export default prefab(hallween_keepcharging3_unit, ui => (
  <node width={SIZE} height={SIZE}>
    <ItemCell bind={ui.cell} size={SIZE} />
    <Press node={ui.ndAdd} width={SIZE} height={SIZE} click={ui.didClickAddBtn}>
      <node frame="add" width={42} height={42} />
    </Press>
  </node>
));
