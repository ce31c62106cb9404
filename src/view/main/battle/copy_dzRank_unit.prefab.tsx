import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { copy_dzRank_unit } from './copy_dzRank_unit';

export default prefab(copy_dzRank_unit, ui => (
  <node width={290} height={36} anchor={[0, 0.5]}>
    <sprite bind={ui.spMedal} x={18} scale={0.8} />
    <rich bind={ui.rtName} x={44} anchor={[0, 0.5]} {...look.scene} fontSize={22} />
    <label bind={ui.txtDamage} x={400} anchor={[0, 0.5]} {...look.accent} fontSize={22} />
  </node>
));
