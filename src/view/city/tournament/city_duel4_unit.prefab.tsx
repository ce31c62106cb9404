/*
 * Draws one battle as a row; a click calls `didClickButton`.
 */
import { prefab } from '../../../engine';
import { DuelRow } from '../../../kit/people/duels';
import { city_duel4_unit } from './city_duel4_unit';

export default prefab(city_duel4_unit, ui => <DuelRow bind={ui.duel} click={ui.didClickButton} />);
