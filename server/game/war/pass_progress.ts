import { passStage } from '../../../content/rules/walls';
import { seen } from '../../world/people/seen';
import { part } from '../../world/roles';

declare module '../../world/people/person' {
  interface Person {
    /** The last pass it has taken. */
    readonly riselv: number;
  }
}

/** How many passes have been taken. */
export const passes = part('passes', () => ({ riseLv: 0 }));

/** Of the campaign: it opens the way to the passes. */
const OPENS = 86;

seen(
  'riselv',
  role => passes(role).riseLv,
  ({ passLv }) => (passLv < OPENS ? 0 : Math.floor((passLv - passStage(0)) / 2)),
);
