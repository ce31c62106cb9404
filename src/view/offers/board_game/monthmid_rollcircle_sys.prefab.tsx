import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { monthmid_rollcircle_sys } from './monthmid_rollcircle_sys';
import lap from './monthmid_rollcircle_unit.prefab';

export default prefab(monthmid_rollcircle_sys, ui => (
  <Popup view={ui} title="漫步奖励" height={972}>
    <label bind={ui.lbDone} top={48} centerX={0} {...look.note} fontSize={26} />
    <List bind={ui.svLaps} item={lap} spacing={8} width={544} top={94} bottom={44} centerX={0} />
  </Popup>
));
