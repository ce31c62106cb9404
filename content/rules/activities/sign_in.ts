import { list, ruleKind } from '../rule';

/** 签到: what days bring. */
export const signIn = {
  everyday: ruleKind(1, { day: Number }),
  ofMonth: ruleKind(2, { month: Number, day: Number }),
  /** The days that are told apart. */
  special: ruleKind(3, { days: list }),
};
