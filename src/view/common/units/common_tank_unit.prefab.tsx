/*
 * A hero card as one button: ground, portrait, shine, frame and a name that shrinks to fit 108.
 * The node for the shine is empty here and gets its animation from the unit.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { common_tank_unit } from './common_tank_unit';

/**
 * The selection reaches 14 beyond each edge: 156×188 around the card of 128×160.
 */
const HALO = { left: -14, right: -14, top: -14, bottom: -14 };

export default prefab(common_tank_unit, ui => (
  <button width={128} height={160} click={ui.didClickTank}>
    <node node={ui.ndSelect} frame="select" {...HALO} active={false} />
    <sprite bind={ui.spGround} sizeMode="custom" y={14} width={106} height={112} />
    <sprite bind={ui.spTank} sizeMode="custom" y={14} width={108} height={108} />
    {/* runs round the whole card */}
    <node node={ui.ndAddAnim} scale={[2.35, 2.95]} />
    <sprite bind={ui.spFrame} sizeMode="custom" width={128} height={160} />
    <label
      bind={ui.txtName}
      y={-61}
      width={108}
      height={30}
      align="center"
      overflow="shrink"
      {...look.scene}
      fontSize={22}
    />
  </button>
));
