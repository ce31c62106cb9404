/*
 * Shows a glow, flowers and a line of rich text. They all hang on ndFlowers, so the view can scale
 * and fade them as one by acting on that node.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { friend_flower_anim } from './friend_flower_anim';

export default prefab(friend_flower_anim, ui => (
  <node {...full}>
    <node node={ui.ndFlowers} y={160}>
      <node frame="glow" width={420} height={420} />
      <node frame="itemicon/flowers" width={150} height={150} />
      <node frame="tips" y={-140} width={720}>
        <rich bind={ui.rtText} {...look.scene} fontSize={26} align="center" maxWidth={560} />
      </node>
    </node>
  </node>
));
