import { prefab } from '../../../engine';
import { PrizeRow } from '../../../kit/people/prizes';
import { endless_rank3_unit } from './endless_rank3_unit';

export default prefab(endless_rank3_unit, ui => <PrizeRow bind={ui.row} />);
