/*
 * Shows a logged battle as one duel row that replays it when clicked.
 */
import { prefab } from '../../../engine';
import { DuelRow } from '../../../kit/people/duels';
import { hegemony_look_unit } from './hegemony_look_unit';

export default prefab(hegemony_look_unit, ui => <DuelRow bind={ui.duel} click={ui.didClickReplay} />);
