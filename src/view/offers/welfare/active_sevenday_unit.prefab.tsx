import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { ClaimButton } from '../../../kit/offers/claim';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { active_sevenday_unit } from './active_sevenday_unit';

export default prefab(active_sevenday_unit, ui => (
  <button width={216} height={328} click={ui.didClick}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <label bind={ui.lbDay} y={129} {...look.name} />
    <ItemCell bind={ui.cell} size={132} y={38} click={ui.didClick} />
    <label bind={ui.lbName} y={-52} width={196} height={40} align="center" overflow="shrink" {...look.value} />
    <label bind={ui.lbCount} y={-86} {...look.value} />
    <Stamp kind="got" node={ui.ndGot} y={38} />
    <node node={ui.ndGet} {...full}>
      <node frame="select" left={-8} right={-8} top={-8} bottom={-8} />
      <ClaimButton width={150} height={54} bottom={10} centerX={0} click={ui.didClick} />
    </node>
  </button>
));
