import { prefab } from '../../../engine';
import { city_warhorse_pop } from './city_warhorse_pop';
import { TrialBoss } from './trial_boss';

export default prefab(city_warhorse_pop, ui => <TrialBoss ui={ui} />);
