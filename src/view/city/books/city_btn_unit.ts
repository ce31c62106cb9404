/*
 * Registers a class for the library's tabs, with all behaviour inherited.
 */
import { register } from '../../../engine';
import { common_topbtn_unit } from '../../common/pages/common_topbtn_unit';

/** A kind of books. */
export class city_btn_unit extends common_topbtn_unit {}

register(city_btn_unit);
