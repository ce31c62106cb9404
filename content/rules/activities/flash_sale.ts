import { gap, ruleKind } from '../rule';

/** 限时特卖: single packs with what they cost before, and what pays for all of them. */
export const flashSale = {
  pack: ruleKind(1, { none: gap, recharge: Number, before: Number, limit: Number }),
  all: ruleKind(2, { recharge: Number }),
};
