import { ruleKind } from '../rule';

/** 月卡 and 终身卡: the gold that they bring. */
export const monthCard = { gold: ruleKind(1, {}) };

/** By the rows of `monthcard`: the places of what comes at once, with the purchase, and then a day. */
export const CARD_GOLD = {
  1: { atOnce: 0, daily: 2 },
  2: { atOnce: 1, daily: 3 },
};
