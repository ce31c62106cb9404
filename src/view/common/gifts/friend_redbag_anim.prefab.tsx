/*
 * Makes the packet itself the button, with glow, picture and caption as its children, so it moves
 * as one and can still be tapped while it flies.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { friend_redbag_anim } from './friend_redbag_anim';

export default prefab(friend_redbag_anim, ui => (
  <node {...full}>
    <button node={ui.ndPacket} y={160} width={240} height={260} click={ui.didClickPacket}>
      <node frame="glow" width={420} height={420} />
      <node frame="itemicon/red-packet" y={16} width={190} height={190} />
      <label y={-112} {...look.scene} fontSize={30} string="红包来袭" />
    </button>
  </node>
));
