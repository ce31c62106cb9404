/*
 * Lays out the gifts of `monthend_weabuy_sys` as a list of rows inside a popup of fixed height.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { monthend_weabuy_sys } from './monthend_weabuy_sys';
import row from './monthend_weareward_unit.prefab';

export default prefab(monthend_weabuy_sys, ui => (
  <Popup view={ui} title="礼包" height={532}>
    <List bind={ui.svGifts} item={row} spacing={8} width={552} top={64} bottom={32} centerX={0} />
  </Popup>
));
