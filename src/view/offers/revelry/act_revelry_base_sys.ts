import { register } from '../../../engine';
import { weekend_hack_sys } from '../activities/weekend_hack_sys';

/** The activities of the revelry, whichever run. Only hosts open it. */
export class act_revelry_base_sys extends weekend_hack_sys {}

register(act_revelry_base_sys);
