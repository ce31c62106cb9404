/*
 * An item cell with a glow and a rate label inside it, a note below and a tick box at the upper
 * right. The box and its tick are separate nodes, so the unit can show a box without a tick.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { common_item2_unit } from './common_item2_unit';

/**
 * Reaches 14 past the cell on each side.
 */
const HALO = { left: -14, right: -14, top: -14, bottom: -14 };

export default prefab(common_item2_unit, ui => (
  <node width={128} height={176}>
    <ItemCell bind={ui.cell} named size={112} y={26} click={ui.didClickItem}>
      <node node={ui.ndLight} frame="select" {...HALO} active={false} />
      <label bind={ui.txtRate} left={8} top={4} {...look.count} />
    </ItemCell>
    <label bind={ui.txtBotDes} y={-72} {...look.note} fontSize={22} />
    <button node={ui.ndSelectAll} frame="check" x={44} y={70} width={44} height={44} click={ui.didClickSelect}>
      <node node={ui.ndSelect} frame="check-on" width={44} height={44} />
    </button>
  </node>
));
