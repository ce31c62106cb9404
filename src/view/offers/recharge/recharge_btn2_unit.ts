import { register } from '../../../engine';
import { common_btn_base } from '../../common/pages/common_btn_base';

/** A tab of pages about payments. */
export class recharge_btn2_unit extends common_btn_base {}

register(recharge_btn2_unit);
