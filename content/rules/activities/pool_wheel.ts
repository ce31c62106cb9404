import { gap, ruleKind } from '../rule';

/** 聚宝轮, with a jackpot that everybody feeds. */
export const poolWheel = {
  one: ruleKind(1, { gold: Number }),
  ten: ruleKind(2, { gold: Number }),
  slot: ruleKind(3, { none: gap, isShare: Number }),
  /** What the first draw brings on top. */
  first: ruleKind(4, {}),
  /** So much of the jackpot lies in a slot, in 1/10000. */
  share: ruleKind(6, { slot: Number, share: Number }),
};
