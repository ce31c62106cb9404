import { prefab } from '../../../engine';
import { fight_litbuild_unit } from './fight_litbuild_unit';

/** Of the cities as they stand on the map itself. */
const SCALE = 0.28;

export default prefab(fight_litbuild_unit, ui => (
  <node>
    <button width={46} height={46} y={14} zoom={1} click={ui.didClick} />
    <sprite bind={ui.spTown} anchor={[0.5, 0]} y={-6} scale={SCALE} />
    <node node={ui.ndSiege} frame="war-clash" width={38} height={38} y={38} active={false} />
  </node>
));
