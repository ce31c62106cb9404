import { gap, ruleKind } from '../rule';

/** 英灵: what may hatch. */
export const hatching = { prize: ruleKind(1, { id: Number, quality: Number, none: gap, count: Number }) };
