import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { ClaimButton } from '../../../kit/offers/claim';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { active_lastday_unit } from './active_lastday_unit';

export default prefab(active_lastday_unit, ui => (
  <button width={664} height={262} click={ui.didClick}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <ItemCell bind={ui.cell} size={180} x={-100} click={ui.didClick} />
    <label bind={ui.lbDay} x={88} y={56} {...look.name} fontSize={34} />
    <label bind={ui.lbName} x={88} y={0} {...look.name} fontSize={32} />
    <label bind={ui.lbCount} x={88} y={-54} {...look.name} />
    <Stamp kind="got" node={ui.ndGot} x={-100} />
    <node node={ui.ndGet} {...full}>
      <node frame="select" left={-8} right={-8} top={-8} bottom={-8} />
      <ClaimButton width={150} height={64} right={24} bottom={22} click={ui.didClick} />
    </node>
  </button>
));
