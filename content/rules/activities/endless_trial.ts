import { ruleKind } from '../rule';

/** 无尽试炼: the season of a month, and of each day. Both have a ranking, too. */
export const endlessTrial = {
  goal: ruleKind(3, { goal: Number }),
  box: ruleKind(4, { floors: Number }),
  top: ruleKind(5, { floor: Number }),
};
export const endlessDay = {
  /** From a floor on, with more of all hit points than that, after so many fights. */
  sweep: ruleKind(4, { from: Number, percent: Number, after: Number }),
};
