import { ruleKind } from '../rule';

/** 幸运充值: from so many yuan on, up to so much comes back. */
export const luckyRecharge = { rate: ruleKind(1, { yuan: Number, percent: Number }) };
