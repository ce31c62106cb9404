/*
 * Lays out one reward for points: the shared row with its items and its end, the progress in the
 * upper corner, and a text for a reward out of reach, set at the same height as the row's end.
 */
import { prefab } from '../../../engine';
import { RewardRow } from '../../../kit/offers/reward';
import { look } from '../../../kit/text';
import { legion_reward_unit } from './legion_reward_unit';

export default prefab(legion_reward_unit, ui => (
  <RewardRow
    bind={ui.row}
    width={548}
    height={126}
    itemsAt={{ size: 72, spacingX: 8, left: 18, bottom: 9 }}
    endAt={{ right: 12, centerY: -14, width: 146 }}
    click={ui.didClickClaim}
  >
    <label bind={ui.lbProgress} right={22} top={10} {...look.value} fontSize={22} />
    <label node={ui.ndWaiting} right={49} centerY={-14} {...look.note} string="未达成" />
  </RewardRow>
));
