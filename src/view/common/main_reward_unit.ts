import { register } from '../../engine';
import { main_tips_unit } from './main_tips_unit';

/** The same for what the player gets. */
export class main_reward_unit extends main_tips_unit {
  override color = '#ffd56a';
}

register(main_reward_unit);
