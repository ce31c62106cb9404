import { prefab } from '../../../engine';
import { PrizeRow } from '../../../kit/people/prizes';
import { city_duel6_unit } from './city_duel6_unit';

export default prefab(city_duel6_unit, ui => <PrizeRow bind={ui.row} />);
