/*
 * Hangs a named item cell on a paper slip, as one entry of the tree's list.
 */
import { prefab } from '../../../engine';
import { ItemCell } from '../../../kit/things/item';
import { monthmid_prize_unit } from './monthmid_prize_unit';

export default prefab(monthmid_prize_unit, ui => (
  <node width={128} height={172}>
    <node frame="wish-slip" top={0} centerX={0} />
    <ItemCell bind={ui.cell} size={88} named nameWidth={96} y={14} />
  </node>
));
