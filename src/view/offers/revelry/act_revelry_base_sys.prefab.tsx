/*
 * Hands the component act_revelry_base_sys to MonthWindow, which makes up the whole view.
 */
import { prefab } from '../../../engine';
import { MonthWindow } from '../activities/activity_window';
import { act_revelry_base_sys } from './act_revelry_base_sys';

export default prefab(act_revelry_base_sys, ui => <MonthWindow ui={ui} />);
