import { register } from '../../../engine';
import { main_tips_unit } from './main_tips_unit';

/** The same for what the player gets, near the upper end of the screen. */
export class main_reward_unit extends main_tips_unit {
  override color = '#ffd56a';
  override newestFirst = true;
}

register(main_reward_unit);
