import { part } from '../../world/roles';

/** How many passes have been taken. */
export const passes = part('passes', () => ({ riseLv: 0 }));
