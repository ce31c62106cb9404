import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { legion_req_sys } from './legion_req_sys';
import row from './legion_req_unit.prefab';

export default prefab(legion_req_sys, ui => (
  <Popup view={ui} title="入团申请" height={800}>
    <List bind={ui.svRequests} item={row} spacing={6} width={540} top={62} bottom={150} centerX={0} />
    <Empty node={ui.ndEmpty} picture="drum" text="暂无入团申请" onSilk y={40} active={false} />
    <node node={ui.ndAll} left={0} right={0} bottom={14} height={130} active={false}>
      <TextButton role="silk" text="全部拒绝" left={46} centerY={4} click={ui.didClickRefuse} />
      <TextButton text="全部同意" right={46} centerY={4} click={ui.didClickAgree} />
    </node>
  </Popup>
));
