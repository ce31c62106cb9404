/*
 * Lays out a login reward as a low row, with title, items and end all on one line. The day count,
 * `ndDays`, shares the right edge with the button, so the class shows it only while the reward
 * waits.
 */
import { prefab } from '../../../engine';
import { RewardRow } from '../../../kit/offers/reward';
import { ENOUGH, look } from '../../../kit/text';
import { welfare_day_unit } from './welfare_day_unit';

/**
 * `top` is passed as undefined so that `centerY` alone places the title.
 */
export default prefab(welfare_day_unit, ui => (
  <node width={664} height={93}>
    <RewardRow
      bind={ui.row}
      click={ui.didClick}
      height={93}
      titleAt={{ left: 20, top: undefined, centerY: 0, fontSize: 25 }}
      itemsAt={{ size: 76, spacingX: 6, left: 164, centerY: 0 }}
      endAt={{ right: 12, centerY: 0, width: 152 }}
    >
      <layout node={ui.ndDays} type="horizontal" right={20} centerY={0}>
        <label bind={ui.lbReached} {...look.value} color={ENOUGH} />
        <label bind={ui.lbNeeded} {...look.value} color={look.note.color} />
      </layout>
    </RewardRow>
  </node>
));
