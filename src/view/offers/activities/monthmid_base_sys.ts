import { register } from '../../../engine';
import { common_actlist_base } from './common_actlist_base';

/** The events in the middle of a month. */
export class monthmid_base_sys extends common_actlist_base {}

register(monthmid_base_sys);
