/*
 * Uses the shared refining popup as it is, giving it a title and `starred`.
 */
import { prefab } from '../../../engine';
import { RefinePopup } from '../refining/refine_popup';
import { card_formation2_pop } from './card_formation2_pop';

export default prefab(card_formation2_pop, ui => <RefinePopup view={ui} title="阵法洗炼" starred />);
