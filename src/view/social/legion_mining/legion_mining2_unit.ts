import { register } from '../../../engine';
import { legion_mining_unit } from './legion_mining_unit';

/** A larger city. */
export class legion_mining2_unit extends legion_mining_unit {}

register(legion_mining2_unit);
