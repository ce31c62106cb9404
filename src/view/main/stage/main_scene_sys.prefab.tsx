import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { main_scene_sys } from './main_scene_sys';
import { MarchingLand } from './marching_land';

/** Both sides together stand in the middle of the screen. */
const UNITS = { centerX: -75, centerY: -350 };

export default prefab(main_scene_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <MarchingLand bind={ui.land} />
    <node node={ui.ndAddPar} {...UNITS} />
    <node node={ui.ndAddAnim} {...UNITS} />
  </node>
));
