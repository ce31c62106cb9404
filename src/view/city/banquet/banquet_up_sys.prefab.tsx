/*
 * Popup with the list of heroes from which the player picks a guest.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { banquet_up_sys } from './banquet_up_sys';
import hero from './banquet_up_unit.prefab';

/** Six rows. */
const HEIGHT = 736;

/**
 * Six rows of 116 with five gaps of 8 make 696 + 40 = 736.
 */
export default prefab(banquet_up_sys, ui => (
  <Popup view={ui} title="选择武将">
    <List bind={ui.vexaScollView} item={hero} width={540} height={HEIGHT} maxHeight={HEIGHT} spacing={8} />
  </Popup>
));
