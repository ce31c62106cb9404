import { register } from '../../../engine';
import { common_topbtn_unit } from '../../common/pages/common_topbtn_unit';

/** The tab of a page. */
export class welfare_page_unit extends common_topbtn_unit {}

register(welfare_page_unit);
