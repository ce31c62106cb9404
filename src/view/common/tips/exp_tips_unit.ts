import { register } from '../../../engine';
import { main_tips_unit } from './main_tips_unit';

/** Floating tips for experience. */
export class exp_tips_unit extends main_tips_unit {
  override color = '#7dff6a';
}

register(exp_tips_unit);
