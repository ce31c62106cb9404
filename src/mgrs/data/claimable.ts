import { READY } from '../../global/rewards';

/** Whether a reward waits among the states of some rewards, which are numbers or records with a `status`. */
export const canClaim = (states: readonly (number | { status: number })[] = []): boolean =>
  states.some(state => (typeof state === 'number' ? state : state.status) === READY);
