/*
 * Lays out one tier of the fund: a `RewardRow` with title, items and claim button, and on its left
 * a field whose picture the unit changes with the state.
 */
import { prefab } from '../../../engine';
import { RewardRow } from '../../../kit/offers/reward';
import { look } from '../../../kit/text';
import { recharge_invest_unit } from './recharge_invest_unit';

export default prefab(recharge_invest_unit, ui => (
  <node width={664} height={128}>
    <RewardRow
      bind={ui.row}
      height={128}
      titleAt={{ left: 138, top: 44, ...look.heading }}
      itemsAt={{ size: 76, spacingX: 6, left: 248, centerY: 0 }}
      endAt={{ right: 12, centerY: 0, width: 150 }}
      click={ui.didClickGet}
    >
      <sprite bind={ui.spField} frame="fund-sown" x={-267} scale={0.96} />
    </RewardRow>
  </node>
));
