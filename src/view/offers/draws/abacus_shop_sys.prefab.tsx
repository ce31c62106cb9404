/*
 * Hands the view to the shared draw shop layout with a title and height.
 */
import { prefab } from '../../../engine';
import { abacus_shop_sys } from './abacus_shop_sys';
import { DrawShop } from './draw_shop_popup';

export default prefab(abacus_shop_sys, ui => <DrawShop ui={ui} title="幸运商店" height={636} />);
