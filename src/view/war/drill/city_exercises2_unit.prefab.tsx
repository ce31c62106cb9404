/*
 * Draws a cell of the drill's map as a button, with the fog last so that it covers the rest. Goods
 * and surprise share one spot, and the script shows one of them at most.
 */
import { prefab, use } from '../../../engine';
import { floating } from '../../../kit/scenery/floating';
import { look } from '../../../kit/text';
import { city_exercises2_unit } from './city_exercises2_unit';

/** Of the drawing, whose front lies below the cell itself. */
const GROUND = { y: -8, scale: 0.95 };

/**
 * The button takes clicks in any state; the script lets through those on a near cell.
 */
export default prefab(city_exercises2_unit, ui => (
  <button width={130} height={92} zoom={1} click={ui.didClickBtn}>
    <sprite bind={ui.spGround} frame="drill-cell-0" {...GROUND} />
    <node node={ui.ndGoods} frame="chest" y={18} scale={0.36} />
    <node node={ui.ndSurprise} y={18}>
      <node frame="drill-mark">{use(floating)}</node>
    </node>
    <label bind={ui.txtName} y={-24} {...look.scene} fontSize={22} />
    <node node={ui.ndFog} frame="drill-fog" y={2} scale={0.92} />
  </button>
));
