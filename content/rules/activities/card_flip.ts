import { list, ruleKind } from '../rule';

/** 翻牌寻宝: the heroes of a stage, and what waits at its end. */
export const cardFlip = {
  /** Threes: the hero, nothing, and whether it is a great one. */
  stage: ruleKind(1, { stage: Number, cards: list }),
  prize: ruleKind(6, {}),
};
