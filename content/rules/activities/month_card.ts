import { ruleKind } from '../rule';

/** 月卡 and 终身卡: what they bring at once, then what a day. */
export const monthCard = { gold: ruleKind(1, {}) };
