import { register } from '../../../engine';
import { active_sevenday_unit } from './active_sevenday_unit';

/** The seventh, which is worth the most. */
export class active_lastday_unit extends active_sevenday_unit {}

register(active_lastday_unit);
