/*
 * Draws a step of the ladder: link, glow, plate, number and check mark.
 */
import { prefab } from '../../../engine';
import { Press } from '../../../kit/button';
import { look } from '../../../kit/text';
import { global_overlord_unit } from './global_overlord_unit';

/** From one step to the next. */
const WAY = 101;

/**
 * The link is centred on the right edge of the step, so half of it reaches over to the next one.
 * That fits only while steps lie `WAY` apart.
 */
export default prefab(global_overlord_unit, ui => (
  <Press width={WAY} height={112} quick click={ui.didClick}>
    <fill x={WAY / 2} width={24} height={8} color="#f0c25a" />
    <node node={ui.ndLight} frame="glow" width={170} height={170} active={false} />
    <sprite bind={ui.spStep} />
    <label bind={ui.txtLevel} {...look.scene} font="title" fontSize={34} y={1} />
    <node node={ui.ndBeaten} frame="check-on" x={28} y={-26} width={34} height={34} />
  </Press>
));
