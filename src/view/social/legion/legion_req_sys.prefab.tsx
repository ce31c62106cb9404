/*
 * Lays out the popup with the requests to join: the list, a notice for when it is empty, and two
 * buttons that answer all requests at once. Notice and buttons start hidden, so neither appears
 * before legion_req_sys has received a list.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { legion_req_sys } from './legion_req_sys';
import row from './legion_req_unit.prefab';

/** Five rows. */
const HEIGHT = 590;

export default prefab(legion_req_sys, ui => (
  <Popup view={ui} title="入团申请">
    <List bind={ui.svRequests} item={row} spacing={6} width={540} height={HEIGHT} maxHeight={HEIGHT} />
    <node node={ui.ndEmpty} width={540} height={440} active={false}>
      <Empty picture="drum" text="暂无入团申请" onSilk y={40} />
    </node>
    <node node={ui.ndAll} width={540} height={108} active={false}>
      <TextButton role="silk" text="全部拒绝" left={6} bottom={0} click={ui.didClickRefuse} />
      <TextButton text="全部同意" right={6} bottom={0} click={ui.didClickAgree} />
    </node>
  </Popup>
));
