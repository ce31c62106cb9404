/*
 * Lays out a tile with a row of stars at the lower edge of its cell, centred.
 */
import { prefab } from '../../../engine';
import { StarRow } from '../../../kit/heroes/heroes';
import { common_bag9_unit } from './common_bag9_unit';
import { Tile } from './gear_card';

export default prefab(common_bag9_unit, ui => (
  <Tile ui={ui}>
    <StarRow bind={ui.stars} size={26} width={100} bottom={4} centerX={0} />
  </Tile>
));
