/*
 * Lays out one prize with a light behind it and a mark for rare ones. The light is wider than the
 * icon by LIGHT, so its rim shows around it.
 */
import { prefab } from '../../../engine';
import { LIGHT } from '../../../kit/draws/ring';
import { ItemCell } from '../../../kit/things/item';
import { common_hatch_unit } from './common_hatch_unit';

const CELL = 86;

export default prefab(common_hatch_unit, ui => (
  <node width={110} height={126}>
    <node node={ui.ndLight} frame="select" width={CELL + LIGHT} height={CELL + LIGHT} y={13} active={false} />
    <ItemCell bind={ui.cell} size={CELL} named nameWidth={108} y={13}>
      <node node={ui.ndRare} frame="mark-rare" x={-35} y={35} />
    </ItemCell>
  </node>
));
