import { prefab } from '../../../engine';
import { PrizeRow } from '../../../kit/people/prizes';
import { city_arena2_unit } from './city_arena2_unit';

export default prefab(city_arena2_unit, ui => <PrizeRow bind={ui.row} />);
