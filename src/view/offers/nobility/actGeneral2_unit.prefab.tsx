/*
 * Lays out one task row: title, text and reward come through RewardRow, while progress and the go
 * button are stacked at its right end.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { RewardRow } from '../../../kit/offers/reward';
import { ENOUGH, look } from '../../../kit/text';
import { actGeneral2_unit } from './actGeneral2_unit';

/**
 * Shared by the row's own end, the progress and the go button, so that they line up. Progress ends
 * 46 from the top and the button starts at 64, in a row 152 high.
 */
const END = { right: 16, centerY: 0, width: 156 };

export default prefab(actGeneral2_unit, ui => (
  <node width={664} height={152}>
    <RewardRow bind={ui.row} click={ui.didClickClaim} height={152} titleAt={{ ...look.name, left: 22 }} endAt={END}>
      <label bind={ui.lbText} left={150} top={13} {...look.note} />
      <node node={ui.ndProgress} right={END.right} top={10} width={END.width} height={36}>
        <layout type="horizontal">
          <label bind={ui.lbDone} {...look.value} color={ENOUGH} />
          <label bind={ui.lbGoal} {...look.value} />
        </layout>
      </node>
      <TextButton
        role="silk"
        text="前往"
        node={ui.ndGo}
        width={END.width}
        height={76}
        right={END.right}
        bottom={12}
        click={ui.didClickGo}
      />
    </RewardRow>
  </node>
));
