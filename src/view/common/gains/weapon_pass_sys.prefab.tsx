/*
 * Puts a preview of possible rewards on the shared board, with only the closing hint below; the
 * view may replace the title.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { RewardBoard } from './reward_board';
import { weapon_pass_sys } from './weapon_pass_sys';

export default prefab(weapon_pass_sys, ui => (
  <RewardBoard view={ui} scroll={ui.scroll} title="可能获得" titleLabel={ui.txtTopName}>
    <label bind={ui.txtUnderCloseTips} y={-58} {...look.scene} fontSize={26} />
  </RewardBoard>
));
