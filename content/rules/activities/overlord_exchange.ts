import { gap, ruleKind } from '../rule';

/** 霸主兑换: for yuan, and for the tokens of overlords. */
export const overlordExchange = {
  pack: ruleKind(1, { recharge: Number, limit: Number }),
  exchange: ruleKind(2, { none: gap, price: Number, limit: Number }),
};
