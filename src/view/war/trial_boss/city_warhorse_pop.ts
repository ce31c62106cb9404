import { register } from '../../../engine';
import { city_center4_pop } from './city_center4_pop';

/** The boss of the player's training level. */
export class city_warhorse_pop extends city_center4_pop {}

register(city_warhorse_pop);
