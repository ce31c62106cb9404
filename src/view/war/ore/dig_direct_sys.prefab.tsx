/*
 * Draws a popup with one list, whose rows are dig_direct_unit and which dig_direct_sys fills with
 * the ore kinds.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { dig_direct_sys } from './dig_direct_sys';
import row from './dig_direct_unit.prefab';

export default prefab(dig_direct_sys, ui => (
  <Popup view={ui} title="自选矿石" height={750}>
    <List bind={ui.svKinds} item={row} spacing={10} width={540} height={630} top={64} centerX={0} />
  </Popup>
));
