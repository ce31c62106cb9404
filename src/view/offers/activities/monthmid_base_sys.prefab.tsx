/*
 * Joins the mid-month script to the same shared month window.
 */
import { prefab } from '../../../engine';
import { MonthWindow } from './activity_window';
import { monthmid_base_sys } from './monthmid_base_sys';

export default prefab(monthmid_base_sys, ui => <MonthWindow ui={ui} />);
