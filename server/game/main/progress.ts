import { part } from '../../world/roles';

/** How far the campaign has come. */
export const campaign = part('campaign', () => ({
  /** Last stage that was won. */
  passLv: 0,
  /** Claimed mainpassrwd rows. */
  claimed: [] as number[],
}));
