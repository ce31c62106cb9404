import { register } from '../../../engine';
import { card_up_pop } from '../pick/card_up_pop';

/** Lets the player choose an adviser. */
export class adviser_choose_sys extends card_up_pop {}

register(adviser_choose_sys);
