import { BUTTON } from '../../../content/names';
import { passStage } from '../../../content/rules/walls';
import { seen } from '../../world/people/seen';
import { part } from '../../world/roles';
import { opensAt } from '../openings';

declare module '../../world/people/person' {
  interface Person {
    /** The last pass it has taken. */
    readonly riselv: number;
  }
}

/** How many passes have been taken. */
export const passes = part('passes', () => ({ riseLv: 0 }));

seen(
  'riselv',
  role => passes(role).riseLv,
  ({ passLv }) => (passLv < opensAt(BUTTON.passes) ? 0 : Math.floor((passLv - passStage(0)) / 2)),
);
