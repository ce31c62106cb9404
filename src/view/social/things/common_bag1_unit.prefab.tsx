/*
 * Draws the item with the shared `Tile`, bound to this unit.
 */
import { prefab } from '../../../engine';
import { common_bag1_unit } from './common_bag1_unit';
import { Tile } from './gear_card';

export default prefab(common_bag1_unit, ui => <Tile ui={ui} />);
