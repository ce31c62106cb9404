/*
 * Lays out an achievement: the medal at the left, then title, task text and rewards, and at the
 * right the end of the row or a note that it is not reached. The note has a button of its own for
 * `didClickGo`, apart from `didClick`, which the row uses.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { RewardRow } from '../../../kit/offers/reward';
import { look } from '../../../kit/text';
import { welfare_feat_unit } from './welfare_feat_unit';

/**
 * The icon is a child of the medal and moves with it, and its custom size keeps it at 56 by 56 for
 * whichever kind is shown.
 */
export default prefab(welfare_feat_unit, ui => (
  <node width={664} height={225}>
    <RewardRow
      bind={ui.row}
      click={ui.didClick}
      height={225}
      titleAt={{ left: 176, top: 20, ...look.heading, fontSize: 36 }}
      itemsAt={{ size: 88, spacingX: 7, left: 174, top: 118 }}
      endAt={{ right: 20, centerY: 52, width: 170 }}
    >
      <sprite bind={ui.spMedal} left={20} centerY={0}>
        <sprite bind={ui.spIcon} sizeMode="custom" width={56} height={56} y={2} />
      </sprite>
      <node node={ui.ndNotYet} right={20} top={14} width={170} height={96}>
        <label centerX={0} top={0} {...look.note} string="未达成" />
        <TextButton text="前往" role="silk" width={140} height={64} centerX={0} bottom={0} click={ui.didClickGo} />
      </node>
      <label bind={ui.lbTask} left={176} top={68} {...look.note} />
    </RewardRow>
  </node>
));
