import { gap, ruleKind } from '../rule';

/** 冲榜. Its ranking has kinds of its own. */
export const rush = {
  goal: ruleKind(3, { goal: Number }),
  /** On sale from its day on. */
  offer: ruleKind(4, { none: gap, limit: Number, before: Number, price: Number, day: Number }),
};
