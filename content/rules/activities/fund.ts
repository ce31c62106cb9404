import { ruleKind } from '../rule';

/** A harvest a day, once the seed is bought. */
export const fund = {
  harvest: ruleKind(1, {}),
  seed: ruleKind(2, { recharge: Number }),
};
