import { register } from '../../../engine';
import { main_tips_unit } from './main_tips_unit';

/** What they celebrate stands where the gains do. */
const CELEBRATIONS = ['main_newfunc_pop', 'main_newbuild_pop'];

/** Floating tips for what the player gets, near the upper end of the screen. Celebrations there come first. */
export class main_reward_unit extends main_tips_unit {
  override color = '#ffd56a';
  override newestFirst = true;

  protected override mayShow(): boolean {
    return !CELEBRATIONS.some(name => kivra.ViewMgr.isUIShow(name));
  }
}

register(main_reward_unit);
