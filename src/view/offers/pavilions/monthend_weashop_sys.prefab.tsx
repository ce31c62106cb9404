/*
 * Gives the exchange popup the shared layout of draw shops.
 */
import { prefab } from '../../../engine';
import { DrawShop } from '../draws/draw_shop_popup';
import { monthend_weashop_sys } from './monthend_weashop_sys';

export default prefab(monthend_weashop_sys, ui => <DrawShop ui={ui} title="兑换" />);
