import { ruleKind } from '../rule';

/** 限时兑换: prices and limits, and what they are paid in. */
export const limitedExchange = {
  offer: ruleKind(1, { price: Number, limit: Number }),
  paidIn: ruleKind(3, { id: Number }),
};
