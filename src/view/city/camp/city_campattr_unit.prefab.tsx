/*
 * Draws `city_campattr_unit` as the shared line, with nothing around it.
 */
import { prefab } from '../../../engine';
import { AttributeLine } from './attribute_line';
import { city_campattr_unit } from './city_campattr_unit';

export default prefab(city_campattr_unit, ui => <AttributeLine ui={ui} />);
