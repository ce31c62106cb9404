import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { legion_battle_unit } from './legion_battle_unit';

/** Below the foot of a place there is some room in its picture. */
const FOOT = 8;

/** Stands where the foot of the place does. */
export default prefab(legion_battle_unit, ui => (
  <node>
    <node y={-FOOT}>
      <sprite bind={ui.spPlace} anchor={[0.5, 0]} />
    </node>
    <node node={ui.ndFight} frame="war-clash" width={70} height={70} y={78} />
    <node frame="city-plate" width={152} height={36} y={-16}>
      <label bind={ui.lbName} y={1} {...look.scene} fontSize={23} />
    </node>
    <label bind={ui.lbState} y={-50} {...look.scene} fontSize={23} />
    <button width={200} height={200} y={30} zoom={1} click={ui.didClickEnter} />
  </node>
));
