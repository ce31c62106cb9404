import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { friend_redbag_anim } from './friend_redbag_anim';

export default prefab(friend_redbag_anim, ui => (
  <node {...full}>
    <button node={ui.ndPacket} right={20} centerY={180} width={120} height={130} click={ui.didClickPacket}>
      <node frame="itemicon/red-packet" y={10} width={100} height={100} />
      <label y={-52} {...look.scene} string="领红包" />
    </button>
  </node>
));
