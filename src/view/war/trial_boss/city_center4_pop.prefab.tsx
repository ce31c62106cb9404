/*
 * Gives `city_center4_pop` the layout of `TrialBoss`.
 */
import { prefab } from '../../../engine';
import { city_center4_pop } from './city_center4_pop';
import { TrialBoss } from './trial_boss';

export default prefab(city_center4_pop, ui => <TrialBoss ui={ui} />);
