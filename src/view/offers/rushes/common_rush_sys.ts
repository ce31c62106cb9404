import { register } from '../../../engine';
import { welfare_base_sys } from '../welfare/welfare_base_sys';

/** The races of a new server: each has its ranking, its rewards and its offers. */
export class common_rush_sys extends welfare_base_sys {
  override posType = 6;
}

register(common_rush_sys);
