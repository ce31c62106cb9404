import { span } from '../rows';

const LEVELS = 30;

/** Places for heroes, and what part of their strength everybody gets, by the level of the camp. */
export const magic = span(1, LEVELS).map(level => ({ gridlimit: 1 + Math.floor(level / 3), rate: 100 + 10 * level }));
