import { register } from '../../../engine';
import { shop_btn_unit } from './shop_btn_unit';

/** The same, always of one height. */
export class common_newbtn_unit extends shop_btn_unit {}

register(common_newbtn_unit);
