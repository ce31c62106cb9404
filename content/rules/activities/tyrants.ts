import { gap, ruleKind } from '../rule';

/** 讨逆: boxes by the hit points that are left, and what more tries and cheers cost. */
export const tyrants = {
  box: ruleKind(1, { percent: Number, id: Number }),
  limit: ruleKind(2, { none: gap, tries: Number }),
  price: ruleKind(3, { time: Number }),
  cheer: ruleKind(4, { time: Number }),
  /** What so many cheers add to an attribute, in 1/10000. */
  gain: ruleKind(5, { times: Number, attribute: Number, share: Number }),
};
