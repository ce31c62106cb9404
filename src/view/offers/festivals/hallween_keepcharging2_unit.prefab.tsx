/*
 * Draws an option as an item cell with a frame and a check mark over it. Button and cell lead to
 * the same handler, and the marks stay hidden until settChoose turns them on.
 */
import { prefab } from '../../../engine';
import { ItemCell } from '../../../kit/things/item';
import { hallween_keepcharging2_unit } from './hallween_keepcharging2_unit';

export default prefab(hallween_keepcharging2_unit, ui => (
  <button width={124} height={146} zoom={1} click={ui.didClickArrow}>
    <ItemCell bind={ui.cell} size={98} named nameWidth={122} y={16} click={ui.didClickArrow} />
    <node node={ui.ndArrow} width={98} height={98} y={16} active={false}>
      <node frame="select" width={122} height={122} />
      <node frame="check-on" right={-10} top={-10} width={38} height={38} />
    </node>
  </button>
));
