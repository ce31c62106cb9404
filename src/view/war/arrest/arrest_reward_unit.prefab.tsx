import { prefab } from '../../../engine';
import { PrizeRow } from '../../../kit/people/prizes';
import { arrest_reward_unit } from './arrest_reward_unit';

export default prefab(arrest_reward_unit, ui => <PrizeRow bind={ui.row} />);
