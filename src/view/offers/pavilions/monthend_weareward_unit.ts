import { register } from '../../../engine';
import { recharge_one_unit } from '../payments/recharge_one_unit';

/** A reward for draws, or tickets that are sold for money. */
export class monthend_weareward_unit extends recharge_one_unit {}

register(monthend_weareward_unit);
