import { prefab } from '../../../engine';
import { RewardRow } from '../../../kit/offers/reward';
import { look } from '../../../kit/text';
import { welfare_feat_unit } from './welfare_feat_unit';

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
      <label node={ui.ndNotYet} right={60} centerY={52} {...look.value} color={look.note.color} string="未达成" />
      <label bind={ui.lbTask} left={176} top={68} {...look.note} />
    </RewardRow>
  </node>
));
