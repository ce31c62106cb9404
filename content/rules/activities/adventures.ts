import { ruleKind } from '../rule';

/** 奇遇: offers by their rows of `adgift`, the stages that bring them, and what pays for them. */
export const adventures = { offer: ruleKind(1, { row: Number, stage: Number, recharge: Number }) };
