import { gap, ruleKind } from '../rule';

/** 王侯晋升: rewards of levels and tasks, which bring experience. */
export const nobility = {
  /** Tasks by their rows. */
  day: ruleKind(1, { row: Number, goal: Number }),
  week: ruleKind(2, { row: Number, goal: Number }),
  month: ruleKind(3, { row: Number, goal: Number }),
  most: ruleKind(5, { exp: Number }),
  /** What the second rewards cost. */
  unlock: ruleKind(6, { recharge: Number }),
  free: ruleKind(7, { level: Number, exp: Number }),
  paid: ruleKind(8, { level: Number, exp: Number }),
  /** Packs of levels, from the smallest. */
  packs: [9, 10, 11].map(kind => ruleKind(kind, { recharge: Number, none: gap, limit: Number })),
};
