import { seen } from '../../world/people/seen';
import { part } from '../../world/roles';

declare module '../../world/people/person' {
  interface Person {
    /** The last stage it has won. */
    readonly passLv: number;
  }
}

/** How far the campaign has come. */
export const campaign = part('campaign', () => ({
  /** Last stage that was won. */
  passLv: 0,
  /** Claimed mainpassrwd rows. */
  claimed: [] as number[],
}));

seen(
  'passLv',
  role => campaign(role).passLv,
  ({ progress }) => progress.stage,
);
