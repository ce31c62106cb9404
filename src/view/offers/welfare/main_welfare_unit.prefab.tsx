/*
 * Lays out a reward for time online: the shared reward row, with the needed minutes and a block of
 * time left, bar and minutes reached set into it. The class shows that block, `ndTime`, only while
 * the reward waits, because it takes the place of the button.
 */
import { prefab } from '../../../engine';
import { ProgressBar } from '../../../kit/gauge';
import { RewardRow } from '../../../kit/offers/reward';
import { ENOUGH, look } from '../../../kit/text';
import { main_welfare_unit } from './main_welfare_unit';

export default prefab(main_welfare_unit, ui => (
  <node width={664} height={131}>
    <RewardRow bind={ui.row} click={ui.didClick} height={131} itemsAt={{ size: 80, bottom: 7 }}>
      <label bind={ui.lbNeeded} left={162} top={11} {...look.note} fontSize={22} />
      <node node={ui.ndTime} right={16} centerY={0} width={170} height={110}>
        <label bind={ui.lbLeft} y={36} {...look.value} fontSize={22} />
        <ProgressBar bind={ui.bar} y={2} width={170} />
        <layout type="horizontal" y={-36}>
          <label bind={ui.lbReached} {...look.value} color={ENOUGH} />
          <label bind={ui.lbAll} {...look.value} />
        </layout>
      </node>
    </RewardRow>
  </node>
));
