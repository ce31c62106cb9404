/*
 * Draws `city_campnew_unit` with the same line as its parent class.
 */
import { prefab } from '../../../engine';
import { AttributeLine } from './attribute_line';
import { city_campnew_unit } from './city_campnew_unit';

export default prefab(city_campnew_unit, ui => <AttributeLine ui={ui} />);
