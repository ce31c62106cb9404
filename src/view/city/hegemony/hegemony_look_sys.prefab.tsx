/*
 * Lays out the popup of battle reports: a list at most 794 high, and a notice for when there is
 * none.
 */
import { prefab } from '../../../engine';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { hegemony_look_sys } from './hegemony_look_sys';
import row from './hegemony_look_unit.prefab';

/** More battles scroll. */
const HEIGHT = 794;

/**
 * The notice starts hidden, so it does not show before the answer has come.
 */
export default prefab(hegemony_look_sys, ui => (
  <Popup view={ui} title="争霸战报">
    <List bind={ui.vexaScoll} item={row} width={548} height={HEIGHT} maxHeight={HEIGHT} spacing={10} />
    <node node={ui.ndNone} width={548} height={460} active={false}>
      <Empty picture="drum" text="尚无战报" onSilk y={40} />
    </node>
  </Popup>
));
