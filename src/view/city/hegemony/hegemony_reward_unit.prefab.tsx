/*
 * Lays out a reward row as nothing but the shared prize row, which hegemony_reward_unit fills
 * through its row field.
 */
import { prefab } from '../../../engine';
import { PrizeRow } from '../../../kit/people/prizes';
import { hegemony_reward_unit } from './hegemony_reward_unit';

export default prefab(hegemony_reward_unit, ui => <PrizeRow bind={ui.row} />);
