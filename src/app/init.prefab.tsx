/*
 * Lays out the splash: a background with the title near its top.
 */
import { prefab } from '../engine';
import { full } from '../kit/full';
import { init } from './init';

export default prefab(init, ui => (
  <node {...full}>
    <sprite bind={ui.spBg} />
    <sprite bind={ui.spTitle} top={70} centerX={0} />
  </node>
));
