/*
 * Lays out one offer of the exchange list through `OfferedHero`.
 */
import { prefab } from '../../../engine';
import { city_tanklit_unit } from './city_tanklit_unit';
import { OfferedHero } from './offered_hero';

export default prefab(city_tanklit_unit, ui => <OfferedHero ui={ui} />);
