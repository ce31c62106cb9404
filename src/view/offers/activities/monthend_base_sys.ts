import { register } from '../../../engine';
import { common_actlist_base } from './common_actlist_base';

/** The screens of the month's events that come in turns: revelry, month's end and its treasures. */
export class monthend_base_sys extends common_actlist_base {}

register(monthend_base_sys);
