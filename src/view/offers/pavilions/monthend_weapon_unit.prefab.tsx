/*
 * Draws a prize on its cloud, with a mark in the corner that the component shows for special
 * prizes only.
 */
import { prefab } from '../../../engine';
import { ItemCell } from '../../../kit/things/item';
import { monthend_weapon_unit } from './monthend_weapon_unit';

export default prefab(monthend_weapon_unit, ui => (
  <node width={92} height={92}>
    <node frame="cloud-seat" y={-58} />
    <ItemCell bind={ui.cell} size={92} named nameWidth={140} />
    <node node={ui.ndSpecial} frame="mark-rare" x={-38} y={38} />
  </node>
));
