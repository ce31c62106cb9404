import { ruleKind } from '../rule';

/** 每周礼包 and 直购礼包, by what pays for them. */
export const packs = {
  week: ruleKind(1, { recharge: Number }),
  direct: ruleKind('', { recharge: Number, limit: Number }),
};
