import { gap, ruleKind, several } from '../rule';

/** 翻牌寻宝: the heroes of a stage, and what waits at its end. */
export const cardFlip = {
  stage: ruleKind(1, { stage: Number, cards: several({ hero: Number, none: gap, isGreat: Number }) }),
  prize: ruleKind(6, {}),
};
