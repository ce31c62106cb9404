import { ruleKind } from '../rule';

/** 神机算盘: what draws cost, and the luck that they bring. */
export const abacus = {
  one: ruleKind(1, { gold: Number }),
  ten: ruleKind(2, { gold: Number }),
  luck: ruleKind(3, { each: Number }),
  milestone: ruleKind(5, { goal: Number }),
  great: ruleKind(7, {}),
  full: ruleKind(8, { luck: Number }),
  refresh: ruleKind(9, { gold: Number }),
};
