/*
 * An empty holder to which the script adds the loaded figure.
 */
import { prefab } from '../../../engine';
import { fight_litpeomove_unit } from './fight_litpeomove_unit';

export default prefab(fight_litpeomove_unit, ui => (
  <node>
    <node node={ui.ndFigure} />
  </node>
));
