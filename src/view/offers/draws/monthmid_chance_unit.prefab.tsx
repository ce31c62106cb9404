/*
 * Sets a small item cell above a line of text, which the unit fills with the prize's chance.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { monthmid_chance_unit } from './monthmid_chance_unit';

export default prefab(monthmid_chance_unit, ui => (
  <node width={132} height={124}>
    <ItemCell bind={ui.cell} size={84} y={16} />
    <label bind={ui.lbRate} y={-42} {...look.value} />
  </node>
));
