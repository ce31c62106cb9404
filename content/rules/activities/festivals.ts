import { gap, ruleKind, several } from '../rule';

/** All festivals have the same events. */
export const festival = {
  /** Of which one thing is chosen for each slot. */
  pack: ruleKind('', {
    limit: Number,
    recharge: Number,
    choices: several({ slot: Number, id: Number, count: Number }),
  }),
  exchange: ruleKind(1, { id: Number, price: Number, limit: Number }),
  task: ruleKind(1, { task: Number, goal: Number }),
};

/** Boxes of a floor: what lies in them, the great prizes of each floor, and the key that opens one. */
export const festivalBoxes = {
  preview: ruleKind(1, { none: gap, isChosen: Number }),
  great: ruleKind(2, { floor: Number, option: Number }),
  price: ruleKind(3, { id: Number, count: Number }),
};
