import { gap, ruleKind } from '../rule';

/** The player chooses a set of prizes for each grade; both count from 1. */
export const wishes = {
  one: ruleKind(1, { gold: Number }),
  ten: ruleKind(2, { gold: Number }),
  /** So many draws in a row bring a prize of the first grade. */
  full: ruleKind(3, { none: gap, draws: Number }),
  /** With its chance in 1/10000. */
  prize: ruleKind(5, { grade: Number, set: Number, none: gap, chance: Number }),
};
