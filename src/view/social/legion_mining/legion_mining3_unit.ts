import { register } from '../../../engine';
import { legion_mining_unit } from './legion_mining_unit';

/** One of the largest cities. */
export class legion_mining3_unit extends legion_mining_unit {}

register(legion_mining3_unit);
