/*
 * Sets the shared reward page for the login days, with a hero as guest of the banner. The class
 * hides the hero when there is none.
 */
import { prefab } from '../../../engine';
import { StandingHero } from '../../city/recruit/hero_stands';
import { RewardPage } from './reward_page';
import { task_every_sys } from './task_every_sys';
import unit from './welfare_day_unit.prefab';

export default prefab(task_every_sys, ui => (
  <RewardPage
    theme="spring"
    title="七日登录"
    bind={ui.svRewards}
    item={unit}
    spacing={6}
    guest={<StandingHero bind={ui.guest} size={1.2} centerX={240} bottom={-62} />}
  />
));
