import { ruleKind } from '../rule';

/** 幸运转盘. */
export const luckyDraw = {
  slot: ruleKind(3, { place: Number, grade: Number }),
  milestone: ruleKind(5, { goal: Number }),
  /** For so much there is a draw. */
  price: ruleKind(6, { yuan: Number }),
};
