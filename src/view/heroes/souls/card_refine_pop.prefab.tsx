/*
 * Reuses the common refining popup; without `starred` it draws no stars.
 */
import { prefab } from '../../../engine';
import { RefinePopup } from '../refining/refine_popup';
import { card_refine_pop } from './card_refine_pop';

export default prefab(card_refine_pop, ui => <RefinePopup view={ui} title="战魂洗炼" />);
