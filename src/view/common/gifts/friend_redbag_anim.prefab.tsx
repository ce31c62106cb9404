import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { friend_redbag_anim } from './friend_redbag_anim';

export default prefab(friend_redbag_anim, ui => (
  <node left={0} right={0} top={0} bottom={0}>
    <button node={ui.ndPacket} right={20} centerY={180} width={120} height={130} click={ui.didClickPacket}>
      <node frame="itemicon/red-packet" y={10} width={100} height={100} />
      <label y={-52} {...look.scene} string="领红包" />
    </button>
  </node>
));
