import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { RewardRow } from '../../../kit/offers/reward';
import { ENOUGH, look } from '../../../kit/text';
import { government2_unit } from './government2_unit';

export default prefab(government2_unit, ui => (
  <node width={664} height={200}>
    <sprite bind={ui.spStair} type="tiled" left={14} top={0} width={140} height={200} />
    <sprite bind={ui.spSeal} left={12} bottom={34} />
    <RewardRow
      bind={ui.row}
      click={ui.didClickClaim}
      width={498}
      height={192}
      right={0}
      top={4}
      titleAt={{ left: 22, top: 14, ...look.heading, fontSize: 32 }}
      itemsAt={{ size: 70, spacingX: 7, left: 18, top: 62 }}
      endAt={{ right: 12, centerY: -48, width: 156 }}
    >
      <label bind={ui.lbBonus} left={126} top={18} {...look.value} color={ENOUGH} />
      <ProgressBar bind={ui.bar} role="gold" width={298} height={30} left={16} bottom={14} />
      <Press frame="btn-round" width={66} height={66} right={56} top={6} click={ui.didClickDetail}>
        <node frame="icon-quest" y={5} width={42} height={42} />
        <label y={-28} {...look.scene} fontSize={22} string="详情" />
      </Press>
    </RewardRow>
  </node>
));
