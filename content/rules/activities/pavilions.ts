import { ruleKind } from '../rule';

/** All pavilions of the treasury. Those that rank who spends have the kinds of a ranking, too. */
export const pavilion = {
  milestone: ruleKind(3, { goal: Number }),
  /** Tickets for yuan. */
  gift: ruleKind(4, { limit: Number, recharge: Number }),
  /** By its row of `treasurepool`. */
  prize: ruleKind(5, { row: Number }),
};
