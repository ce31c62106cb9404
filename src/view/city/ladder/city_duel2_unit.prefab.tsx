import { prefab } from '../../../engine';
import { PrizeRow } from '../../../kit/people/prizes';
import { city_duel2_unit } from './city_duel2_unit';

export default prefab(city_duel2_unit, ui => <PrizeRow bind={ui.row} />);
