import { register } from '../../../engine';
import { shop_btn_unit } from './shop_btn_unit';

/** Like the tab of a shop, but it never grows. */
export class common_newbtn_unit extends shop_btn_unit {}

register(common_newbtn_unit);
