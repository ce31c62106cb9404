/*
 * Makes one shared prize row the whole item, filled through `row`.
 */
import { prefab } from '../../../engine';
import { PrizeRow } from '../../../kit/people/prizes';
import { legion_rewardPeo_unit } from './legion_rewardPeo_unit';

export default prefab(legion_rewardPeo_unit, ui => <PrizeRow bind={ui.row} />);
