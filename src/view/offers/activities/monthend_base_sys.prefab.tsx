/*
 * Joins the month-end script to the shared month window, unchanged.
 */
import { prefab } from '../../../engine';
import { MonthWindow } from './activity_window';
import { monthend_base_sys } from './monthend_base_sys';

export default prefab(monthend_base_sys, ui => <MonthWindow ui={ui} />);
