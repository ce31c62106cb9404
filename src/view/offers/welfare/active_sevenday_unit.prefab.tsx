import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { Stamp } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { active_sevenday_unit } from './active_sevenday_unit';

export default prefab(active_sevenday_unit, ui => (
  <button width={216} height={328} click={ui.didClick}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <node node={ui.ndGet} frame="select" left={-8} right={-8} top={-8} bottom={-8} />
    <label bind={ui.lbDay} y={129} {...look.name} />
    <ItemCell bind={ui.cell} size={150} y={23} click={ui.didClick} />
    <label bind={ui.lbName} y={-76} width={196} height={40} align="center" overflow="shrink" {...look.value} />
    <label bind={ui.lbCount} y={-114} {...look.value} />
    <Stamp kind="got" node={ui.ndGot} y={23} />
  </button>
));
