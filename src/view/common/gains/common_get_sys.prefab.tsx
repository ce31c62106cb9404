/*
 * Builds the reward window on the shared board, with either a closing hint or a video button and
 * its countdown below the scroll. Both hang from the same edge, since the view shows just one of
 * them at a time.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { common_get_sys } from './common_get_sys';
import { RewardBoard } from './reward_board';

export default prefab(common_get_sys, ui => (
  <RewardBoard view={ui} scroll={ui.scroll} title="获得奖励" titleLabel={ui.lbTitle} behind={<Burst />}>
    <label node={ui.ndClose} bind={ui.txtUnderCloseTips} y={-58} {...look.scene} fontSize={26} />
    <node node={ui.ndVideo}>
      <TextButton role="jade" text="看视频双倍领取" width={320} height={84} y={-72} click={ui.didClickVideoBtn} />
      <label bind={ui.txtTimeGet} y={-148} {...look.scene} />
    </node>
  </RewardBoard>
));
