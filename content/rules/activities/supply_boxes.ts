import { ruleKind } from '../rule';

/** 供给箱: three a day, and a great one for all of them. */
export const supplyBoxes = { box: ruleKind(undefined, { box: Number }) };

/** The number of that one. */
export const GREAT_BOX = 4;
