/*
 * Draws recharge_total_sys through TotalPage and adds just the title.
 */
import { prefab } from '../../../engine';
import { recharge_total_sys } from './recharge_total_sys';
import { TotalPage } from './total_page';

export default prefab(recharge_total_sys, ui => <TotalPage ui={ui} title="每日累充" />);
