import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { ClaimButton } from '../../../kit/offers/claim';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { monthmid_rollcircle_unit } from './monthmid_rollcircle_unit';
import { PrizeOptions } from './prize_options';

export default prefab(monthmid_rollcircle_unit, ui => (
  <node width={532} height={200}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <label bind={ui.lbTitle} left={24} top={18} {...look.heading} />
    <PrizeOptions option={ui.ndOption} left={28} bottom={20} />
    <node width={150} height={68} right={14} top={10}>
      <label node={ui.ndUnmet} string="未达成" right={12} {...look.note} />
      <ClaimButton node={ui.btnClaim} width={150} height={68} click={ui.didClickGet} />
      <Stamp kind="got" node={ui.ndTaken} scale={0.9} />
    </node>
  </node>
));
