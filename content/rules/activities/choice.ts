import { gap, ruleKind } from '../rule';

/** 随心选: from each tier the player picks so many prizes. */
export const choice = {
  reset: ruleKind(1, { none: gap, gold: Number }),
  tier: ruleKind(2, { tier: Number, picks: Number }),
  prizes: ruleKind(3, { tier: Number, picks: Number }),
};
